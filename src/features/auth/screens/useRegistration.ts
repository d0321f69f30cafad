import { useRef } from 'react';
import { showSignInAlert } from '@/effects/signin/signInAlert';
import { useSubmit } from '@/ui/useSubmit';
import { type NewShop, postShop } from './newShop';
import { useCongratulation } from './useCongratulation';

type Proof = object | undefined;

/** Creates the workplace once, even if a phone proves its number while the code is being typed. */
export function useRegistration(shop: NewShop) {
  const { busy, submit } = useSubmit();
  const congratulate = useCongratulation();
  const isDone = useRef(false);

  /** Without a proof, the user has already been told why. */
  async function register(findProof: () => Proof | Promise<Proof>) {
    if (isDone.current) return;
    await submit(
      async () => {
        const proof = await findProof();
        return proof && postShop(shop, { ...proof, sms_confirm: 1 });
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
