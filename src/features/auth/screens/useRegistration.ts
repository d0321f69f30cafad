import { useRef } from 'react';
import { showSignInAlert } from '@/effects/signin/signInAlert';
import { isUnclear } from '@/services/rest/restError';
import { useSubmit } from '@/ui/useSubmit';
import { type NewShop, postShop } from './newShop';
import { useCongratulation } from './useCongratulation';

type Proof = object | undefined;

/**
 * Creates the workplace once, even if a phone proves its number while the code is being typed. `onUnclear` is called
 * when the service may have created it without telling.
 */
export function useRegistration(shop: NewShop, onUnclear?: () => void) {
  const { busy, submit } = useSubmit();
  const congratulate = useCongratulation();
  const isDone = useRef(false);

  /** Without a proof, the user has already been told why. */
  async function register(findProof: () => Proof | Promise<Proof>) {
    if (isDone.current) return;
    await submit(
      async () => {
        const proof = await findProof();
        if (!proof) return;
        return postShop(shop, { ...proof, sms_confirm: 1 }).catch(error => {
          if (isUnclear(error)) onUnclear?.();
          throw error;
        });
      },
      {
        onSent(reply) {
          if (!reply) return;
          if (!reply.data) return showSignInAlert();
          isDone.current = true;
          congratulate(reply.data);
        },
      },
    );
  }

  return { busy, register };
}
