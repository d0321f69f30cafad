import type { MessageEntry } from '@/messages/catalogue';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/units';
import type { Query } from '@/records/usePages';
import type { Branch } from '@/services/endpoints';
import type { Unit } from '@/state';
import type { FormCalls, SimpleFormProps } from '@/subjects/simpleScreens/useSimpleForm';

export interface UnitFormProps<T extends Unit = Unit> extends SimpleFormProps<T> {
  /** The label of the name field. */
  readonly label?: string;
}

declare module '@/records/stored' {
  interface Records {
    region: Unit;
    branch: Branch;
    department: Unit;
    position: Unit;
  }
}

declare module '@/services/navigation' {
  interface ScreenProps {
    REGION_LIST_SCREEN: object;
    BRANCH_LIST_SCREEN: object;
    DEPARTMENT_LIST_SCREEN: object;
    POSITION_LIST_SCREEN: object;
    REGION_FORM_SCREEN: UnitFormProps;
    BRANCH_FORM_SCREEN: UnitFormProps<Branch>;
    DEPARTMENT_FORM_SCREEN: UnitFormProps;
    POSITION_FORM_SCREEN: UnitFormProps;
  }
}

export type UnitKind = 'region' | 'branch' | 'department' | 'position';

interface Kind extends Pick<FormCalls<Unit>, 'paths'> {
  /** The title of the list, and that of the form for one record. */
  readonly title: MessageEntry;
  readonly one: MessageEntry;
  readonly path: `${UnitKind}/list`;
  readonly query?: Query;
  readonly none: MessageEntry;
  readonly form: `${Uppercase<UnitKind>}_FORM_SCREEN`;
  /** How the form labels the name of a new unit, and that of an existing one. */
  readonly newLabel?: MessageEntry;
  readonly listedLabel?: MessageEntry;
}

/** Everything in which regions, branches, departments and positions differ. */
export const units: Readonly<Record<UnitKind, Kind>> = {
  region: {
    title: Messages.regions,
    one: Lists.region,
    path: 'region/list',
    none: Messages.no_regions,
    form: 'REGION_FORM_SCREEN',
    paths: { create: 'region/add', update: 'region/update', remove: 'region/delete' },
    newLabel: Messages.add_region,
  },
  branch: {
    title: Messages.branchs,
    one: Lists.branch,
    path: 'branch/list',
    none: Messages.no_branches,
    form: 'BRANCH_FORM_SCREEN',
    paths: { create: 'branch/add', update: 'branch/update', remove: 'branch/delete' },
    listedLabel: Lists.branch,
  },
  department: {
    title: Messages.departments,
    one: Lists.department,
    path: 'department/list',
    none: Messages.no_departments,
    form: 'DEPARTMENT_FORM_SCREEN',
    paths: {
      create: 'department/create',
      update: 'department/update-department',
      remove: 'department/delete',
    },
    listedLabel: Lists.department,
  },
  position: {
    title: Messages.positions,
    one: Lists.position,
    path: 'position/list',
    query: { is_all: 1 },
    none: Messages.no_positions,
    form: 'POSITION_FORM_SCREEN',
    paths: {
      create: 'position/add-position',
      update: 'position/update-position',
      remove: 'position/delete-position',
    },
    listedLabel: Lists.position,
  },
};
