import { postRequest } from '@/services/rest/restClient';
import { utm_source } from '@/services/session/signInBody';

export interface NewShop {
  /** The name of the user who creates the workplace. */
  readonly name: string;
  readonly phoneNumber: string;
  readonly dialCode: string;
  readonly shop_username?: string;
}

/** The same call requests a code and creates the workplace, depending on `more`. */
export const postShop = ({ name, phoneNumber, dialCode, shop_username }: NewShop, more: object) =>
  postRequest('employee/register-shop', {
    name,
    shop_username,
    phone: phoneNumber || undefined,
    phone_code: (phoneNumber && dialCode) || undefined,
    ...more,
    utm_source,
  });
