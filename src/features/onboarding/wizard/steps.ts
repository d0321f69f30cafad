/*
 * Holds what the wizard checks and sends for each page that creates something on the service. A
 * step first looks for a problem in the entries, without any request, and then sends them. Sending
 * reads what the service already has and passes it to sendRows, so a repeated attempt creates just
 * what is still absent. The result goes back as a part of the setup, in which the sent rows are
 * marked as made. Later steps rely on the ids of the branches, so the branch step has to succeed
 * before them.
 */
import type { MessageCatalog, MessageEntry } from '@/messages/catalogue';
import { Messages as Staff } from '@/messages/employees';
import { Messages } from '@/messages/organization';
import type { BodyOf, FieldsOf, Path, QueryOf } from '@/services/rest/endpoints';
import { getRequest, postRequest, readPage } from '@/services/rest/restClient';
import type { ElementItem, Employee, Id, Unit } from '@/state';
import { toOfficeShift } from './officeShift';
import { merge, sendRows } from './sendRows';
import type { OfficeShiftTimes, Setup, WizardBranch } from './setup';

/** What is sent besides what was typed. */
export interface Context {
  readonly times: OfficeShiftTimes;
  readonly hours: readonly ElementItem[];
  /**
   * Given to an employee for whom no access group was chosen.
   */
  readonly defaultGroup?: Unit;
  /** The code that fields show while nobody has chosen another one. */
  readonly dialCode: string;
  /**
   * Used to keep the user's own record out of the search for employees that already exist.
   */
  readonly userId?: Id;
  readonly locale: MessageCatalog['locale'];
}

interface Outcome {
  /** What has changed, also if something was refused. */
  readonly part: Partial<Setup>;
  /**
   * Returned next to the part instead of thrown, so that rows which did get through are not lost
   * when another is refused.
   */
  readonly failure?: unknown;
}

interface Step {
  /**
   * Gives the message to show, or false if the entries can be sent.
   */
  readonly findProblem: (setup: Setup, context: Context) => MessageEntry | false;
  readonly send: (setup: Setup, context: Context) => Promise<Outcome>;
}

const quiet = { quiet: true };
/**
 * The onboarding flag is spread in last, so it wins over a field of the same name.
 */
const post = async <P extends Path<'POST'>>(path: P, fields: FieldsOf<P>) =>
  (await postRequest(path, { ...fields, is_onboarding: 1 } as BodyOf<'POST', P>, quiet)).data;

/**
 * A given query replaces the default one and is not merged with it: the call for regions sends
 * is_onboarding without is_all.
 */
export const readAll = async <P extends Path>(path: P, query: QueryOf<P> = { is_all: 1 } as QueryOf<P>) =>
  readPage((await getRequest(path, query, quiet)).data).items;

/**
 * The same branches in two shapes, bare ids and pairs of id and label. Both need ids, which exist
 * once the branch step is done.
 */
const toBranchFields = (branches: readonly WizardBranch[]) => ({
  branch_ids: branches.map(({ id }) => id),
  branchs: branches.map(({ id, name }) => ({ value: id, label: name })),
});

/** Who has only one branch may have entered others before saying so. */
const wantedBranches = ({ branches, isMultiBranch }: Setup) =>
  branches.filter(({ isMade }, at) => isMultiBranch || isMade || at === 0);

const branchStep: Step = {
  findProblem(setup) {
    const branches = wantedBranches(setup);
    // Branches that the service has pass without an address. An empty list would pass this test
    // too, hence the separate check of the length below.
    const isWhole = branches.every(({ isMade, name, address }) => isMade || (name && address));
    return !(branches.length && isWhole) && Messages.pls_fill_complete_branch_info;
  },
  async send(setup) {
    const branches = wantedBranches(setup);
    const known = await readAll('branch/list');
    const [region] = await readAll('region/list', { is_onboarding: 1 });
    const { rows, failure } = await sendRows(branches, known, async ({ name, address, latlng }) => {
      // The address fields come from the typed row, and the first region in the list is used for
      // each new branch; without a region an empty id is sent.
      const branch = await post('branch/add', {
        name,
        address,
        region_id: region?.id ?? '',
        address_lat: latlng?.lat,
        address_lng: latlng?.lng,
      });
      // All further steps need its id, which the next try finds in the list.
      if (!branch?.id) throw new Error('No branch in the reply');
      return branch;
    });
    // These rows replace the whole list, so branches that were not wanted drop out of the setup
    // and later steps don't send them without an id.
    return { part: { branches: rows }, failure };
  },
};

/**
 * Builds the steps for departments and positions, which differ in their paths, their message and a
 * few extra fields. Those extras are spread last and can override the common ones.
 */
function optionStep(
  list: 'departments' | 'positions',
  problem: MessageEntry,
  [listPath, addPath]:
    | readonly ['department/list', 'department/create']
    | readonly ['position/list', 'position/add-position'],
  more: FieldsOf<typeof addPath> = {},
): Step {
  return {
    findProblem: setup => !setup[list].some(({ selected }) => selected) && problem,
    async send(setup) {
      const chosen = setup[list].filter(({ selected }) => selected);
      const { rows, failure } = await sendRows(chosen, await readAll(listPath), ({ name }) =>
        post(addPath, { ...toBranchFields(setup.branches), code: '', name, ...more }),
      );
      // Only selected options were sent; merge matches by key and keeps the unselected ones in
      // their places.
      return { part: { [list]: merge(setup[list], rows) }, failure };
    },
  };
}

/** The service counts the founder as the first employee. */
const FIRST_CODE = 2;

/**
 * Returns a function that hands out free codes. With 0002 and 0004 taken it gives 0003, then 0005.
 * The counter moves on with each call, so employees created at the same time don't get the same
 * code.
 */
function createCodes(staff: readonly Employee[]) {
  const taken = new Set(staff.map(({ identification }) => identification));
  let next = FIRST_CODE;
  return () => {
    while (taken.has(`000${next}`)) next++;
    return `000${next++}`;
  };
}

const employeeStep: Step = {
  findProblem({ employees }) {
    if (!employees.some(({ name }) => name)) return Messages.notifi_add_employee;
    // Empty rows are left out, but nobody whom somebody has begun to describe.
    return employees.some(({ name, email, phone }) => !name && (email || phone)) && Staff.pls_enter_fullname;
  },
  async send({ branches, employees }, { defaultGroup, dialCode, userId }) {
    const staff = await readAll('employee/list');
    // Without this, a new employee with the same name as the user would be matched to the user's
    // record and never created. Ids are compared as strings because they may be numbers on one
    // side. The codes below still come from the whole staff.
    const others = staff.filter(({ id }) => String(id) !== String(userId)) as readonly Unit[];
    const nextCode = createCodes(staff);
    const { rows, failure } = await sendRows(
      employees.filter(({ name }) => name),
      others,
      ({ name, email, phone, phonecode, position = defaultGroup }) =>
        post('employee/create-employee', {
          name,
          email,
          group_id: position?.id ?? '',
          identification: nextCode(),
          branch_id: branches[0]?.id,
          ...(phone && { phone, phone_code: phonecode ?? dialCode }),
          onboarding_code: 'ADD_NEW_EMPLOYEE',
        }),
    );
    return { part: { employees: merge(employees, rows) }, failure };
  },
};

const SHIFT_STEP = 4;

const shiftStep: Step = {
  findProblem({ days }, { times: { start_hour, start_minute, end_hour, end_minute } }) {
    if (!(start_hour && start_minute && end_hour && end_minute)) return Messages.pls_choose_time;
    return !days.includes(1) && Messages.pls_choose_date;
  },
  async send(setup, { times, hours, locale }) {
    // Asks for the shop's current state, so a shift whose answer was lost earlier isn't created
    // twice. If the step isn't reported as done, the shift is sent.
    const { data: shop } = await getRequest('shop/detail', undefined, quiet);
    if (shop?.setup_steps?.[SHIFT_STEP]?.is_done !== 1)
      await post('shift/create-shift-and-assign-shift', toOfficeShift(setup, times, hours, locale));
    // A refused request throws here, as there are no rows to keep; the caller handles both kinds
    // of failure.
    return { part: {} };
  },
};

/** By the page whose entries they send. */
export const steps: Readonly<Record<number, Step | undefined>> = {
  3: branchStep,
  4: optionStep('departments', Messages.please_select_department, ['department/list', 'department/create']),
  5: optionStep('positions', Messages.pls_select_position, ['position/list', 'position/add-position'], {
    department_ids: [],
  }),
  6: employeeStep,
  7: shiftStep,
};
