/*
 * Signs people in and up in steps that share company.proven. The first call recognises the person
 * and offers sign-in methods, or a choice of shops. With a code, the verification call notes the
 * user id in company.proven, and the last call takes it out again and answers with a session. With
 * a password the middle step falls away. Signing up leads to a token only if no place is found for
 * the person.
 */
import { checkCode, sendCode } from '../codes';
import type { Member } from '../company';
import { passwordOf } from '../passwords';
import { addNewcomer, findPlaces, toChoice, toChoices } from '../people';
import { Refusal } from '../reply';
import type { Call, OpenRoutes } from '../route';
import { sessionOf } from '../session';
import { signIns } from '../signIns';

const unknownNumber = () => new Refusal(400, 'Số điện thoại này chưa được đăng ký.');

const isUnverified = ({ phone }: Member, { provider }: Call['body']) =>
  provider === 'email' && phone === signIns.unverified;

/** The first step: finds the person, and how they can prove who they are. */
function recognise(call: Call) {
  // An unknown phone number is refused, while any other provider gets an empty reply. One place is
  // taken at once; with two or more and no shop_id, or with a shop_id that fits none, the shops
  // are sent for the person to choose from.
  const { company, body } = call;
  const places = findPlaces(company, body);
  const [first] = places;
  if (!first && body.provider === 'phone') throw unknownNumber();
  if (!first) return {};
  const member = body.shop_id ? places.find(({ shop_id }) => shop_id === body.shop_id) : first;
  if (!member || (places.length > 1 && !body.shop_id)) return { shops: toChoices(company, places) };
  const { phone, email, user_id } = member;
  const { id, name } = toChoice(company, member);
  return {
    email,
    email_not_verified: isUnverified(member, body) ? 1 : undefined,
    shop: { id, name },
    user: { id: user_id, phone, email },
    signin_methods: body.provider === 'phone' ? ['phone'] : ['password', 'phone', 'email'],
  };
}

/** A code proves who somebody is once only, so it is used up here. */
const isProven = ({ company, body }: Call, { email }: Member) =>
  body.password ? body.password === passwordOf(company, email) : company.proven.delete(body.user_id);

/** The last step. A code has already been checked by now, a password is checked here. */
function enter(call: Call) {
  // The member is looked up before the proof is checked, so a wrong shop_id is refused without
  // using up the code.
  const { company, body } = call;
  const member = company.members.find(
    ({ user_id, shop_id }) => user_id === body.user_id && shop_id === body.shop_id,
  );
  if (!member) throw unknownNumber();
  if (!isProven(call, member)) throw new Refusal(400, 'Mật khẩu không đúng.');
  return sessionOf(company, member);
}

const emailRoutes: OpenRoutes = {
  'POST auth/send-reset-password-email': ({ body }) => ({ email: body.email }),
  'POST auth/send-verification-email': ({ body }) => ({ email: body.email }),
};

export const openRoutes: OpenRoutes = {
  ...emailRoutes,
  'POST auth/signin-v2': call => (call.body.stage === 'signin' ? enter(call) : recognise(call)),

  'POST auth/verification': call => {
    // This route is called twice: without a code or token it sends a code, and with one it checks
    // it. The user id is added after checkCode, so an error thrown there leaves nothing proven.
    const { company, body } = call;
    const [member] = findPlaces(company, body);
    if (!body.otp && !body.firebase_token) return sendCode(call, member);
    checkCode(call);
    company.proven.add(body.user_id ?? member?.user_id);
    return {};
  },

  'POST auth/signup-v2': ({ company, body }) => {
    const places = findPlaces(company, body);
    if (places.length > 0) return { shops: toChoices(company, places) };
    return { token: sessionOf(company, addNewcomer(company, body)).token };
  },
};
