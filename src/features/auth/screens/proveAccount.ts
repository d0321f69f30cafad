import { showSignInAlert } from '@/effects/signin/signInAlert';
import { postRequest } from '@/services/rest/restClient';
import type { Id } from '@/state';
import { withSpinner } from '../withSpinner';

/** The phone number or e-mail address that a signed-in user wants to verify. */
export interface Claim {
  /** Where the code was sent. */
  readonly provider?: 'phone' | 'email';
  readonly phone?: string;
  readonly phone_code?: string;
  readonly email?: string;
  readonly shop_id?: Id;
}

export const proveAccount = (claim: Claim, proof: object, next?: () => void) =>
  withSpinner(async () => {
    const body = { ...claim, type: 'signup', stage: 'validate', ...proof };
    const { data } = await postRequest('auth/verification', body);
    return data ? next : showSignInAlert;
  });
