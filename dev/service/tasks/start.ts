/*
 * Defines the stored form of a task and makes the tasks, statuses and priorities with which the
 * company starts. The samples are short descriptions with a deadline in days from now.
 * `createTasks` completes them with defaults and numbers them by their place in one long list, so
 * ids depend on the order and count of the samples. With `MANY_TASKS` set, a further project gets
 * its own columns and that many tasks.
 */
import type { Dayjs } from 'dayjs';
import { createPart } from '../company/part';
import { MANY_TASKS } from '../company/projects';
import { DAY, DAY_TIME } from '../company/serverTime';
import type { StoredFile } from '../company/uploads';
import { signIns } from '../signIns';
import { type FilledForm, handedOver, userOf } from './forms';

/**
 * `id` and `is_done` belong to the entry alone and are separate from those of the task.
 */
interface CheckListItem {
  readonly id: number;
  readonly note: string;
  readonly user_id?: number;
  readonly deadline?: string;
  readonly is_done: boolean;
}

/** Ids of other records stand in place of the records themselves. */
export interface StoredTask {
  readonly id: number;
  readonly title: string;
  readonly description?: string;
  readonly bundle_id?: number;
  readonly status_id?: number;
  /**
   * Set on subtasks only. Lists leave these out unless all levels are asked for.
   */
  readonly parent_id?: number;
  readonly creator_id: number;
  readonly assigned_id?: number;
  readonly collaborator_ids: readonly number[];
  readonly start_date?: string | null;
  /**
   * Null or missing if there is no deadline. Such a task is neither overdue nor upcoming.
   */
  readonly deadline_date?: string | null;
  readonly deadline_time?: string | null;
  readonly loop_type?: string | null;
  readonly loop_interval?: unknown;
  readonly priority_id?: number | null;
  readonly label_ids: readonly number[];
  readonly customized_fields: Readonly<Record<string, unknown>>;
  readonly location?: object;
  /**
   * 0 is open and 1 completed, 2 asks for changes and -1 is a rejection.
   */
  readonly is_done: number;
  readonly is_task_approval: boolean;
  /**
   * Higher comes first. Only the order counts, so a value may be a fraction halfway between two
   * neighbours.
   */
  readonly sort_index: number;
  readonly files: readonly StoredFile[];
  readonly created_at: string;
  /**
   * Present if the task is a form to be approved. It is replaced as a whole with each decision.
   */
  readonly form?: FilledForm;
  readonly time_entries?: readonly CheckListItem[];
}

/**
 * Twelve columns with the ids 770 to 781, or none if `MANY_TASKS` is 0.
 */
const crowded = Array.from({ length: MANY_TASKS ? 12 : 0 }, (_, at) => ({
  id: 770 + at,
  bundle_id: 703,
  name: `Tuần ${at + 1}`,
  color: '#1975FF',
}));

/** The statuses of each project, in order. */
export const statusesOf = createPart(() => [
  { id: 731, bundle_id: 701, name: 'Cần làm', color: '#7D89A9' },
  { id: 732, bundle_id: 701, name: 'Đang làm', color: '#1975FF' },
  { id: 733, bundle_id: 701, name: 'Hoàn tất', color: '#1ECC78' },
  { id: 734, bundle_id: 702, name: 'Ý tưởng', color: '#7D89A9' },
  { id: 735, bundle_id: 702, name: 'Nấu thử', color: '#FF7940' },
  ...crowded,
]);

export const priorities = [
  { id: 741, value: '3', name: 'Cao', color: '#FF3E61' },
  { id: 742, value: '2', name: 'Vừa', color: '#FF7940' },
  { id: 743, value: '1', name: 'Thấp', color: '#1975FF' },
];

/** For tasks without a project. */
export const ownStatuses = [
  { id: 765, value: 'open', name: 'Chưa làm' },
  { id: 766, value: 'running', name: 'Đang làm' },
];

/**
 * Users 5002 and 5001, by the same rule that gives the approvers of a form their ids.
 */
const manager = userOf(signIns.manager);
const employee = userOf(signIns.employee);

/**
 * `due` counts days from the start: -2 is the day before yesterday, 0 is today. It never reaches
 * the stored task.
 */
type Start = Partial<StoredTask> & { readonly title: string; readonly due?: number };

/**
 * Each of these is created twice, once for the manager and once for the employee. Adding one
 * therefore moves all later ids by two.
 */
const own: readonly Start[] = [
  { title: 'Gia hạn giấy chứng nhận an toàn thực phẩm', due: -2, priority_id: 741 },
  { title: 'Đặt đồng phục mới cho quầy bar', due: -1, is_task_approval: true },
  {
    title: 'Kiểm tra nhiệt độ tủ lạnh',
    due: 0,
    deadline_time: '18:00',
    loop_type: 'periodically',
    loop_interval: ['1'],
  },
  { title: 'Đếm tiền quầy số 2', due: 0 },
  { title: 'Đọc quy trình phục vụ mới', due: 3 },
  { title: 'Đăng ký lớp pha chế' },
];

/**
 * The first one must stay first, because the subtasks are attached to it by its position.
 */
const opening: readonly Start[] = [
  {
    title: 'Nhận và kiểm hàng khô cho ngày khai trương, báo ngay nếu thiếu',
    description: 'Đếm từng thùng theo phiếu giao. Chụp ảnh thùng móp hoặc ướt <b>trước khi ký</b>.',
    status_id: 732,
    due: 0,
    deadline_time: '20:00',
    priority_id: 741,
    label_ids: [711, 712],
    customized_fields: { 722: '120' },
    collaborator_ids: [manager, employee],
    time_entries: [
      { id: 781, note: 'Chụp ảnh tem niêm phong của từng thùng', user_id: employee, is_done: false },
    ],
  },
  { title: 'Dọn chỗ trong kho lạnh', status_id: 732, due: -1, is_done: 1 },
  {
    title: 'Duyệt bảng hiệu mặt tiền',
    description: 'Xem <a href="https://hoxly.example/bang-hieu">bản vẽ của xưởng</a> trước khi duyệt.',
    status_id: 731,
    due: 2,
    is_task_approval: true,
    label_ids: [711],
  },
  ...Array.from({ length: 40 }, (_, at) => ({ title: `Lắp bàn số ${at + 1}`, status_id: 731, due: at })),
];

/**
 * Every third title, from the first on, is a long one. The tasks go round the twelve columns, and
 * their deadlines cover today and the 39 days after it.
 */
const crowd: readonly Start[] = Array.from({ length: MANY_TASKS }, (_, at) => ({
  title: `Kiểm tra bàn giao số ${at + 1}${at % 3 ? '' : ', kèm ảnh chụp và chữ ký của quản lý ca'}`,
  status_id: crowded[at % 12]?.id,
  due: at % 40,
}));

/** What there is to do at the start: by everybody alone, and in the first project. */
export function createTasks(now: Dayjs): StoredTask[] {
  // `due` is taken out first. The rest is spread last, so whatever a sample says wins over the
  // defaults. The `id` of 0 is only there for the type and is replaced at the end.
  const create = ({ due, ...start }: Start, at: number): StoredTask => ({
    id: 0,
    creator_id: manager,
    assigned_id: employee,
    collaborator_ids: [],
    label_ids: [],
    customized_fields: {},
    is_done: 0,
    is_task_approval: false,
    sort_index: 1000 - at,
    files: [],
    created_at: now.subtract(1, 'day').format(DAY_TIME),
    deadline_date: due === undefined ? null : now.add(due, 'day').format(DAY),
    ...start,
  });
  // Own tasks have the same creator and assignee and no project. Those of the opening keep the
  // default: created by the manager for the employee.
  const tasks = [
    ...own.flatMap(task =>
      [manager, employee].map(user => ({ ...task, creator_id: user, assigned_id: user })),
    ),
    ...opening.map(task => ({ ...task, bundle_id: 701 })),
  ];
  // The id that the first opening task will get: six own tasks for two people take 6001 to 6012,
  // which leaves 6013. It holds only while the own tasks come first in the list.
  const parent_id = 6001 + 2 * own.length;
  const parts = ['Đối chiếu phiếu giao với đơn đặt hàng', 'Dán nhãn ngày nhận'].map(title => ({
    title,
    parent_id,
    bundle_id: 701,
    status_id: 732,
    due: 0,
  }));
  // Nobody has decided yet, so it waits for the leader of the branch.
  const form = {
    title: 'Biên bản bàn giao mặt bằng',
    bundle_id: 701,
    status_id: 732,
    creator_id: employee,
    form: handedOver,
  };
  // Comes last, so that the ids before it are the same with and without the crowd.
  const many = crowd.map(task => ({ ...task, bundle_id: 703 }));
  // The index gives both values: the first task has id 6001 and `sort_index` 1000, the second 6002
  // and 999. The subtasks get 6056 and 6057, and the form 6058.
  return [...tasks, ...parts, form, ...many].map((task, at) => ({ ...create(task, at), id: 6001 + at }));
}
