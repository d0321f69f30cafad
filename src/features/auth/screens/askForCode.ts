import { unAuthPostRequest } from '@/services/rest/restClient';
import type { SignInFields } from '@/state';
import type { SecondStep } from '../secondStep';

/** Requests a code for the account that the service has found. */
export const askForCode = ({ data, defaultParams }: SecondStep, fields: SignInFields) =>
  unAuthPostRequest('auth/verification', {
    stage: 'validate',
    type: 'login',
    shop_id: data.shop.id,
    is_special_verification: defaultParams.is_special_verification,
    ...fields,
  });
