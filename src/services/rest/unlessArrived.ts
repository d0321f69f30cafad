import { closeNotice } from '../notices';
import { isUnclear } from './restError';

/**
 * For changes of one thing: after a lost answer, what is found to have arrived hasn't failed. Resolves to undefined then,
 * and else to the answer.
 */
export const unlessArrived = <T>(sending: Promise<T>, hasArrived: () => Promise<boolean>) =>
  sending.catch(async (error): Promise<undefined> => {
    if (!isUnclear(error) || !(await hasArrived().catch(() => false))) throw error;
    // It may still say that the network is too slow.
    closeNotice();
  });
