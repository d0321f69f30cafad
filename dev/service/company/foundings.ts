import type { Company, Member } from '.';
import { createPart } from './part';
import { DAY, serverTime } from './serverTime';
import { employeeShift, planOn, type ShiftKind } from './shifts';

/** What the founder of a new workplace has told about it so far. */
interface Founding {
  isDescribed: boolean;
  hasShift: boolean;
}

/** The workplaces that were founded while the service runs, by id. */
export const foundingsOf = createPart(() => new Map<number, Founding>());

/** The first shift of a new workplace is for everybody, from today on. */
export function planFirstDay(company: Company, { shop_id }: Member, kind: ShiftKind) {
  const founding = foundingsOf(company).get(shop_id);
  if (!founding || founding.hasShift) return;
  founding.hasShift = true;
  const today = planOn(serverTime().format(DAY), kind);
  const staff = company.members.filter(member => member.shop_id === shop_id);
  const id = Number(company.shifts.at(-1)?.id) + 1;
  company.shifts.push(...staff.map((member, at) => employeeShift(member, today, id + at)));
}
