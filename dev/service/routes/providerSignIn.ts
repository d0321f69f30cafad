/*
 * Signs people in or up through a social or an Azure account, finding them by e-mail address. Both
 * work in stages: a first call looks up the workplaces or the address, and a later one with the
 * matching `stage` returns the session or its token.
 */
import { addNewcomer, findPlaces, toChoices } from '../people';
import { Refusal } from '../reply';
import type { Call, OpenRoutes } from '../route';
import { sessionOf } from '../session';

/** Here, the access token is the person's e-mail address. */
const placesOf = ({ company, body }: Call) => findPlaces(company, { email: body.access_token });

const signIn = (call: Call) => {
  const { company, body } = call;
  const places = placesOf(call);
  if (places.length === 0) throw new Refusal(400, 'Tài khoản này chưa được đăng ký.');
  const choices = toChoices(company, places);
  const at = choices.findIndex(({ shop_username }) => shop_username === body.shop_username);
  // `choices` and `places` must run in the same order. With several places and no matching name,
  // `at` is -1 and the caller gets the choices instead.
  const member = places.length > 1 ? places[at] : places[0];
  if (!member) return { shops: choices };
  if (body.stage === 'signin') return sessionOf(company, member);
  return { email: member.email, shop_username: choices[places.indexOf(member)]?.shop_username };
};

const signUp = (call: Call) => {
  const { company, body } = call;
  if (body.stage === 'signup') return { token: sessionOf(company, addNewcomer(company, body)).token };
  const places = placesOf(call);
  return places.length > 0
    ? { shops: toChoices(company, places) }
    : { email: body.access_token, fullname: 'Nguyễn Minh An' };
};

export const openRoutes: OpenRoutes = {
  'POST auth/signin/social': signIn,
  'POST auth/signin/azure': signIn,
  'POST auth/signup/social': signUp,
  'POST auth/signup/azure': signUp,
};
