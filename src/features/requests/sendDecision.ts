import { behindSpinner } from '@/services/notices/overlays';
import { refresh } from '@/ui/refresh';

/** Who is refused sees how the request stands now: most likely somebody else has been faster. */
export const sendDecision = <T>(sending: Promise<T>) =>
  behindSpinner(sending).catch(error => {
    refresh();
    throw error;
  });
