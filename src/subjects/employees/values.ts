import { isUserBranch, isUserManager } from '@/services/session/roles';
import type { Employee, EmployeeDetail, Id, Organization, Unit } from '@/state';
import { isSameId } from '@/state/rows';

/** From the widest to the narrowest. */
const kinds = ['region', 'branch', 'department', 'position'] as const;
type PlaceKind = (typeof kinds)[number];
export type ChoiceName = PlaceKind | 'group';
export type Places = { readonly [K in PlaceKind]?: Unit };

/** The values of the form. */
export interface EmployeeValues {
  readonly name: string;
  readonly identification: string;
  /** The dial code belongs to the number. */
  readonly phone: { readonly code: string; readonly number: string };
  readonly email: string;
  readonly birthday?: string;
  readonly address: string;
  readonly group?: Unit;
  /** Each place depends on the wider ones, so they change together. */
  readonly places: Places;
}

/** A new region, branch or department clears the narrower places, which belonged to the old one. */
export function withPlace(places: Places, kind: PlaceKind, unit: Unit): Places {
  if (isSameId(places[kind]?.id, unit.id)) return places;
  const wider = kinds.slice(0, kinds.indexOf(kind)).map(name => [name, places[name]]);
  return { ...Object.fromEntries(wider), [kind]: unit };
}

const toUnit = (id?: Id, unit?: { readonly name?: string }) => (id ? { ...unit, id } : undefined);

/** Heads of a region or branch add employees to their own. */
function ownPlaces(organization?: Organization): Places {
  if (!organization || isUserManager(organization)) return {};
  const { region_id, region_obj, branch_id, branch_obj } = organization;
  const region = toUnit(region_id, region_obj);
  return isUserBranch(organization) ? { region, branch: toUnit(branch_id, branch_obj) } : { region };
}

export const newValues = (code: string, organization?: Organization): EmployeeValues => ({
  name: '',
  identification: '',
  phone: { code, number: '' },
  email: '',
  address: '',
  places: ownPlaces(organization),
});

/** The service stores some numbers with their dial code. */
const toNational = (phone: string, code: string) => (code ? phone.replace(`+${code}`, '') : phone);

export function valuesOf(record: EmployeeDetail): EmployeeValues {
  const code = String(record.phone_code ?? '');
  return {
    name: record.name ?? '',
    identification: record.identification ?? '',
    phone: { code, number: toNational(record.phone ?? '', code) },
    email: record.email ?? '',
    birthday: record.birthday,
    address: record.address ?? '',
    group: record.group_obj,
    places: {
      region: record.region_obj,
      branch: record.branch_obj,
      department: record.department_obj,
      position: record.position_obj,
    },
  };
}

/** The employee as lists show them, once these values are stored. An unedited number keeps its dial code. */
export const toRow = (
  record: EmployeeDetail,
  { name, identification, phone, email, group, places }: EmployeeValues,
): Employee => ({
  id: record.id,
  name,
  identification,
  phone: phone.number === valuesOf(record).phone.number ? record.phone : phone.number,
  phone_code: phone.code,
  email,
  group_obj: group,
  region_obj: places.region,
  branch_id: places.branch?.id,
  branch_obj: places.branch,
  department: places.department?.name,
  department_obj: places.department,
  position: places.position?.name,
  position_obj: places.position,
});
