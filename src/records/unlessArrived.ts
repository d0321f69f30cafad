import { closeNotice } from '@/services/notices';
import { isUnclear } from '@/services/rest/restError';

/** For changes of one thing: after a lost answer, what was found to have arrived hasn't failed. */
export const unlessArrived = (sending: Promise<unknown>, hasArrived: () => Promise<boolean>) =>
  sending.catch(async error => {
    if (!isUnclear(error) || !(await hasArrived().catch(() => false))) throw error;
    // It may still say that the network is too slow.
    closeNotice();
  });
