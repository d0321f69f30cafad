import type { Company, Member } from './company';
import { found } from './company/foundings';
import { onboardingSteps } from './company/shops';
import type { Call } from './route';

const toNational = (phone: unknown) =>
  String(phone ?? '')
    .replace(/^\+84|\D/g, '')
    .replace(/^0+/, '');

/** The memberships of the person with this phone number or, if none is given, this e-mail address. */
export function findPlaces({ members }: Company, { phone, email }: Call['body']) {
  if (!phone) return members.filter(member => member.email === email);
  return members.filter(member => toNational(member.phone) === toNational(phone));
}

/** A workplace, as the list for choosing one shows it. */
export function toChoice({ shops }: Company, { shop_id, client_role, name, phone, email }: Member) {
  const shop = shops.find(({ id }) => id === shop_id);
  const username = shop?.username;
  return {
    id: shop_id,
    name: shop?.name,
    username,
    shop_username: username,
    client_role,
    employee_name: name,
    phone,
    email,
  };
}

export const toChoices = (company: Company, places: readonly Member[]) =>
  places.map(member => toChoice(company, member));

/** Adds a person, who becomes the manager of a new workplace, which has neither branches nor staff yet. */
export function addNewcomer(company: Company, body: Call['body']): Member {
  const { fullname, name = fullname, phone = '', email = '', shop_username } = body;
  const { shops, members } = company;
  const shop_id = shops.length + 1;
  shops.push({
    id: shop_id,
    name: String(name),
    username: String(shop_username || `shop${shop_id}`),
    address: '',
    regions: [{ id: shop_id * 10, name: 'Vùng 1' }],
    branches: [],
    departments: [],
    positions: [],
    onboardingSteps: onboardingSteps(0),
  });
  found(company, shop_id);
  const id = 3000 + members.length;
  company.profiles.set(id, { identification: '0001', phones: [], is_not_login_before: 0 });
  const member: Member = {
    id,
    user_id: id,
    shop_id,
    branch_id: 0,
    client_role: 'MANAGER',
    name: String(name),
    phone: String(phone),
    email: String(email),
    setting: {},
  };
  members.push(member);
  return member;
}
