import type { Member } from '../company';
import { groups } from '../company/groups';
import { createPart } from '../company/part';
import { HttpError, Refusal } from '../reply';
import type { MemberCall, Routes } from '../route';
import { completeStep, shopOf } from '../shop';
import { employeeOf, profileOf } from '../staff';

function find({ company, member }: MemberCall, user_id: unknown) {
  const found = company.members.find(
    one => [one.user_id, one.id].some(id => `${id}` === `${user_id}`) && one.shop_id === member.shop_id,
  );
  if (!found) throw new HttpError(404);
  return found;
}

/** Banks keep the name under which an account was opened. */
const accountNames = createPart(
  ({ members }) => new Map(members.map(({ user_id, name }) => [user_id, name.toUpperCase()])),
);

function detailOf(call: MemberCall, member: Member) {
  const shop = shopOf(call);
  const { birthday, address, sex, phones } = profileOf(call.company, shop, member);
  const employee = employeeOf(call.company, shop, member);
  return {
    ...employee,
    region: employee.region_obj?.name,
    branch: employee.branch_obj?.name,
    sex,
    birthday,
    address,
    is_identify: false,
    bank: {
      bank_name: 'Ngân hàng Á Châu',
      bank_account_name: accountNames(call.company).get(member.user_id) ?? '',
      bank_account: `190${member.user_id}`,
    },
    time_keeper: { mobile: phones },
  };
}

const toId = (id: unknown) => Number(id) || undefined;

/** Replaces what was known about a person by what the form says. */
function save(call: MemberCall, known: Member) {
  const { company, body } = call;
  const { name, phone = '', email = '', birthday, address } = body;
  if (!name) throw new Refusal(1, 'Vui lòng nhập họ và tên.');
  if (phone && company.members.some(other => other.user_id !== known.user_id && other.phone === phone))
    throw new Refusal(1, 'Số điện thoại này đã có người dùng.');
  const member = {
    ...known,
    name: String(name),
    phone: String(phone),
    email: String(email),
    branch_id: toId(body.branch_id) ?? 0,
    client_role: groups.find(({ id }) => id === toId(body.group_id))?.client_role ?? known.client_role,
  };
  company.profiles.set(known.user_id, {
    ...profileOf(company, shopOf(call), known),
    identification: String(body.identification ?? ''),
    department_id: toId(body.department_id),
    position_id: toId(body.position_id),
    birthday: birthday ? String(birthday) : undefined,
    address: String(address ?? ''),
    sex: body.sex ? String(body.sex) : undefined,
  });
  const at = company.members.indexOf(known);
  if (at < 0) company.members.unshift(member);
  else company.members[at] = member;
  return detailOf(call, member);
}

const nextId = ({ company }: MemberCall) => 1 + Math.max(...company.members.map(({ user_id }) => user_id));

export const routes: Routes = {
  'GET group/list': () => groups,
  'GET element/get-last-item': call => ({ last_item_value: `NV${nextId(call)}` }),
  'GET employee/detail': call => detailOf(call, find(call, call.query.user_id)),

  'POST employee/create-employee': call => {
    const id = nextId(call);
    const { shop_id } = call.member;
    const client_role = 'EMPLOYEE';
    const nobody = { id, user_id: id, shop_id, branch_id: 0, client_role, name: '', phone: '', email: '' };
    const member: Member = { ...nobody, client_role, setting: {} };
    call.company.profiles.set(id, { identification: '', phones: [], is_not_login_before: 1 });
    const saved = save(call, member);
    completeStep(call);
    return saved;
  },
  'POST employee/update-employee': call => save(call, find(call, call.body.id)),
  'POST employee/delete-employee': call => {
    const { members } = call.company;
    members.splice(members.indexOf(find(call, call.body.user_id)), 1);
  },

  'POST employee/send-invitation-email': call => {
    find(call, call.body.user_id);
  },
  'POST employee/delete-mobile-timekeeper': call => {
    const { company, body } = call;
    const shop = shopOf(call);
    const isWanted = ({ id }: { readonly id: number }) => id === body.id;
    const owner = company.members.find(member => profileOf(company, shop, member).phones.some(isWanted));
    if (!owner) throw new HttpError(404);
    const profile = profileOf(company, shop, owner);
    company.profiles.set(owner.user_id, {
      ...profile,
      phones: profile.phones.filter(phone => !isWanted(phone)),
    });
  },
};
