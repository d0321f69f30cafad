import { checkCode, isRightCode, sendCode } from '../codes';
import { addNewcomer, findPlaces, toChoices } from '../people';
import type { Call, OpenRoutes } from '../route';
import { sessionOf } from '../session';

const refuseLogin = (error_type: string) => ({ error_login: 1, error_type });

/** Checks the code first. Only with a correct one does the reply say whether the person may enter. */
function logIn({ company, body }: Call) {
  if (!body.firebase_token && !isRightCode(body.otp)) return null;
  const [first, ...others] = findPlaces(company, body);
  if (!first) return refuseLogin('register-require');
  if (!body.shop_username) return sessionOf(company, first);
  const shop = company.shops.find(({ username }) => username === body.shop_username);
  if (!shop) return refuseLogin('shop-not-found');
  const member = [first, ...others].find(({ shop_id }) => shop_id === shop.id);
  return member ? sessionOf(company, member) : refuseLogin('organization-require');
}

/** Without a code, sends one. With a code, signs in, or signs up a new person. */
const enterByPhone = (call: Call) => {
  const { company, body } = call;
  const [member] = findPlaces(company, body);
  if (!body.otp && !body.firebase_token) return sendCode(call, member);
  checkCode(call);
  return sessionOf(company, member ?? addNewcomer(company, body));
};

/** The older calls for signing in by phone, and the sign-up of a workplace. */
export const openRoutes: OpenRoutes = {
  'POST auth/validate-pre-login': call => {
    const { company, body } = call;
    const places = findPlaces(company, body);
    if (places.length > 1 && !body.shop_username) return { shops: toChoices(company, places) };
    const { otp_type, otp } = sendCode(call, places[0]);
    return { login_type: otp_type, otp };
  },
  'POST auth/login': logIn,
  'POST auth/signin/phone': enterByPhone,
  'POST auth/signup/phone': enterByPhone,

  'GET shop/list-shop-by-phone-number': ({ company, query }) => ({
    items: toChoices(company, findPlaces(company, query)),
  }),

  'POST employee/register-shop': call => {
    const { company, body } = call;
    const places = findPlaces(company, body);
    const isAnswer = body.sms_confirm === 1;
    if (!isAnswer && body.is_check_duplicate && places.length > 0)
      return { is_duplicate: true, shops: toChoices(company, places) };
    if (!isAnswer) return sendCode(call, places[0]);
    if (!body.is_auto_mobile) checkCode(call);
    const { api_token, refresh_token, token } = sessionOf(company, addNewcomer(company, body));
    return { api_token, refresh_token, token };
  },
};
