import { otherTabs } from '@/platform/app/otherTabs';
import { updates } from '@/platform/app/updates';
import { whileSending } from '@/platform/navigation';
import { askWhether } from '@/services/notices/ask';
import { StorageKeys } from '@/services/storageKeys';
import type { AppStore } from '@/services/store';
import { followOtherTabs } from './otherTabs';

test('a question about what is to be sent keeps no tab in a session that another one has ended', async () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(otherTabs, 'onChange');
  const restart = jest.spyOn(updates, 'restart').mockResolvedValue();
  followOtherTabs({ dispatch: jest.fn() } as unknown as AppStore);
  const sending = whileSending(askWhether({ title: 'Send it all the same?' }));
  for (const [key, follow] of listen.mock.calls) if (key === StorageKeys.API_TOKEN) follow('');
  await jest.advanceTimersByTimeAsync(2_000);
  expect(restart).toHaveBeenCalled();
  expect(await sending).toBe(false);
});
