import { useRef } from 'react';
import { showSignInAlert } from '@/effects/signin/signInAlert';
import { useSubmit } from '@/records/useSubmit';
import { createQueue } from '@/services/queue';
import { isUnclear } from '@/services/rest/restError';
import { type NewShop, postShop } from './newShop';
import { useCongratulation } from './useCongratulation';

type Proof = object | undefined;

const createAttempt = () => ({ inTurn: createQueue(), isOver: false, isUnclear: false });
export type Attempt = ReturnType<typeof createAttempt>;

/**
 * Creates the workplace once, even if a phone proves its number while the page for the code opens or somebody types
 * there: both pages share one `attempt`. `onUnclear` is called when the service may have created it without telling.
 */
export function useRegistration(shop: NewShop, shared?: Attempt, onUnclear?: () => void) {
  const { busy, submit } = useSubmit();
  const congratulate = useCongratulation();
  const attempt = useRef(shared);

  const getAttempt = () => (attempt.current ??= createAttempt());

  /** Without a proof, the user has already been told why. */
  async function register(findProof: () => Proof | Promise<Proof>) {
    const own = getAttempt();
    async function create() {
      if (own.isUnclear) return void onUnclear?.();
      const proof = !own.isOver && (await findProof());
      if (!proof) return;
      try {
        const reply = await postShop(shop, { ...proof, sms_confirm: 1 });
        own.isOver = Boolean(reply.data);
        return reply;
      } catch (error) {
        own.isUnclear = isUnclear(error);
        if (own.isUnclear) onUnclear?.();
        throw error;
      }
    }
    await submit(() => own.inTurn(create), {
      onSent: reply => reply && (reply.data ? congratulate(reply.data) : showSignInAlert()),
    });
  }

  return {
    busy,
    register,
    getAttempt,
    /** For another number. One that is being registered stays the only one. */
    begin() {
      if (!busy) attempt.current = createAttempt();
    },
  };
}
