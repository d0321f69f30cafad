/*
 * Supplies the projects a company starts with, their labels and custom fields, and works out who
 * may do what in them. `projectsOf` builds the three lists from the company's members, who provide
 * the teams and the creator of each project. The lists refer to each other by `bundle_id`, so an
 * id changed in one must be changed in the others. `taskRights` and `bundleRights` turn lists of
 * right names into objects of 1 and 0.
 */
import { authorId } from './members';
import { createPart } from './part';

/** Try `SERVICE_TASKS=2000 npm start` to see how a large board works. */
export const MANY_TASKS = Number(process.env.SERVICE_TASKS ?? 0);

/**
 * Belongs to the project with the id in `bundle_id`, or to none if that is 'private'.
 */
interface Label {
  readonly id: number;
  readonly name: string;
  readonly color: string;
  readonly bundle_id: number | 'private';
}

/**
 * Everybody gets these, since `taskRights` grants them without looking at `isOwner`.
 */
const TASK_RIGHTS = [
  'update-task-done',
  'update-task-files',
  'update-task-comment',
  'update-task-label',
  'update-task-status',
];
/**
 * Somebody who doesn't own the task still gets these names, each with 0.
 */
const OWNER_RIGHTS = [
  'delete-task',
  'update-task-title',
  'update-task-description',
  'update-task-assignee',
  'update-task-deadline',
  'update-task-project',
  'update-task-priority',
  'update-task-attribute',
];
const BUNDLE_RIGHTS = ['create-task', 'update-statuses'];

/**
 * Makes pairs for `Object.fromEntries`. A refused right stays in the result: `create-task` with
 * `may` false becomes ['create-task', 0].
 */
const grant = (rights: readonly string[], may = true) => rights.map(right => [right, may ? 1 : 0] as const);

/** What somebody may do with a task, as its owner or as somebody else. */
export const taskRights = (isOwner: boolean) =>
  Object.fromEntries([...grant(TASK_RIGHTS), ...grant(OWNER_RIGHTS, isOwner)]);

/** What somebody may do in a project, and what each role may do with its tasks. */
export const bundleRights = (leads: boolean) => ({
  ...Object.fromEntries(grant(BUNDLE_RIGHTS, leads)),
  assigner: taskRights(true),
  assignee: taskRights(leads),
  follower: Object.fromEntries(grant(['update-task-comment'])),
});

interface Field {
  readonly id: number;
  readonly bundle_id: number;
  readonly title: string;
  readonly key: string;
  readonly is_default: number;
  readonly format?: { readonly icon: string };
  readonly options?: readonly { readonly id: number; readonly title: string; readonly color: string }[];
}

interface Bundle {
  readonly id: number;
  readonly name: string;
  readonly icon: string;
  readonly color: string;
  readonly user_count: number;
  readonly created_user_obj: { readonly id: number };
  readonly managers?: readonly { readonly id: number; readonly name?: string }[];
  /** What was chosen for the project, as it was sent. */
  readonly chosen?: Readonly<Record<string, readonly number[]>>;
}

/**
 * Has no creator yet, as that depends on the members. It joins the list only if `MANY_TASKS` is
 * neither 0 nor NaN.
 */
const crowded = { id: 703, name: 'Bàn giao hai nghìn bàn', icon: 'boxes', color: '#BC88FF', user_count: 60 };

/** The first so many people of the company. */
const teamOf = (members: readonly { readonly user_id: number }[], count: number) => {
  // `slice` stops at the end of the list, so the count is taken from the result: asking for 12 out
  // of 8 members gives a `user_count` of 8.
  const user_ids = members.slice(0, count).map(({ user_id }) => user_id);
  return { user_count: user_ids.length, chosen: { user_ids } };
};

/**
 * All four fields belong to project 701, so 702 starts without any.
 */
export const projectsOf = createPart(({ members }) => ({
  bundles: [
    {
      id: 701,
      name: 'Khai trương chi nhánh Đà Nẵng',
      icon: 'tasks',
      color: '#1975FF',
      ...teamOf(members, 12),
      created_user_obj: { id: authorId(members) },
    },
    {
      id: 702,
      name: 'Thực đơn mùa hè',
      icon: 'tasks',
      color: '#FF7940',
      ...teamOf(members, 5),
      created_user_obj: { id: authorId(members) },
    },
    ...(MANY_TASKS ? [{ ...crowded, created_user_obj: { id: authorId(members) } }] : []),
  ] as Bundle[],
  labels: [
    { id: 711, name: 'Gấp', color: '#FF3E61', bundle_id: 701 },
    { id: 712, name: 'Chờ nhà cung cấp', color: '#FF7940', bundle_id: 701 },
    { id: 713, name: 'Món mới', color: '#1ECC78', bundle_id: 702 },
    { id: 714, name: 'Cá nhân', color: '#1975FF', bundle_id: 'private' },
  ] as Label[],
  fields: [
    { id: 721, bundle_id: 701, title: 'Độ ưu tiên', key: 'priority_id', is_default: 1 },
    { id: 722, bundle_id: 701, title: 'Chi phí', key: 'number', is_default: 0, format: { icon: '₫' } },
    {
      id: 723,
      bundle_id: 701,
      title: 'Kho',
      key: 'dropdown',
      is_default: 0,
      options: [
        { id: 1, title: 'Kho lạnh tầng hầm', color: '#1975FF' },
        { id: 2, title: 'Kho khô', color: '#FF7940' },
      ],
    },
    { id: 724, bundle_id: 701, title: 'Số hóa đơn', key: 'text', is_default: 0 },
  ] as Field[],
}));
