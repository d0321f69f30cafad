import type { Company, Member } from '.';
import { createSharedPart } from './part';
import { DAY, serverTime } from './serverTime';
import { employeeShift, planOn, type ShiftKind } from './shifts';

/** What the founder of a new workplace has told about it so far. */
interface Founding {
  isDescribed: boolean;
  hasShift: boolean;
  readonly company: Company;
}

/** The workplaces that were founded while the service runs, by id. */
export const foundingsOf = createSharedPart(() => new Map<number, Founding>());

/** People may work in several workplaces, so these share them and their clocks. */
export function found(company: Company, shop_id: number) {
  const { first = company } = company;
  const own = { ...first, first, shiftKinds: [], shifts: [], notifications: [] };
  foundingsOf(first).set(shop_id, { isDescribed: false, hasShift: false, company: own });
}

export const companyOf = (company: Company, { shop_id }: Member) =>
  foundingsOf(company).get(shop_id)?.company ?? company;

/** The first shift of a new workplace is for everybody, from today on. */
export function planFirstDay(company: Company, { shop_id }: Member, kind: ShiftKind) {
  const founding = foundingsOf(company).get(shop_id);
  if (!founding || founding.hasShift) return;
  founding.hasShift = true;
  const today = planOn(serverTime().format(DAY), kind);
  const staff = company.members.filter(member => member.shop_id === shop_id);
  const id = Number(company.shifts.at(-1)?.id ?? 0) + 1;
  company.shifts.push(...staff.map((member, at) => employeeShift(member, today, id + at)));
}
