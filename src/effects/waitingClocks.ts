import { behindSpinner } from '@/services/notices/overlays';
import { getStore } from '@/services/store';
import { selectors } from '@/state';
import { attempt } from './attempt';

/** Whether clock events of this session are still on the device. Another tab may have stored what this one doesn't show. */
export async function hasWaitingClocks() {
  await behindSpinner(attempt(async () => (await import('./clock')).showStoredEvents()));
  return selectors.hasWaitingClocks(getStore().getState());
}
