import type { Task } from '../../../src/features/tasks/props';
import { discussionsOf } from '../company/discussion';
import { findMember } from '../company/members';
import { createPart } from '../company/part';
import { projectsOf, taskRights } from '../company/projects';
import { DAY, DAY_TIME, serverTime } from '../company/serverTime';
import type { Like } from '../contract';
import { HttpError, Refusal } from '../reply';
import type { MemberCall } from '../route';
import { personWithSignature, showForm } from './forms';
import { createTasks, ownStatuses, priorities, type StoredTask, statusesOf } from './start';

export const tasksOf = createPart(() => createTasks(serverTime()));

export const idOf = (value: unknown) => (value ? Number(value) : undefined);
export const idsOf = (value: unknown) => (Array.isArray(value) ? value.map(Number) : []);

const isAbout = ({ creator_id, assigned_id, collaborator_ids }: StoredTask, user: number) => ({
  assigner: creator_id === user,
  assignee: assigned_id === user,
  follower: collaborator_ids.includes(user),
});

/** Tells everybody who follows the project, the caller too. */
export function tellOf(
  call: MemberCall,
  action: 'insert' | 'update' | 'delete',
  task: StoredTask,
  more: object = {},
) {
  if (!task.bundle_id) return;
  const sub_name = `task_bundle_${task.bundle_id}`;
  const news = { sub_name, action, task: { ...showTask(call, task), ...more } };
  for (const { user_id } of call.company.members) call.tell(`${user_id}/${sub_name}`, { data: news });
}

/** What the caller is for a task. Leaders count as those who have given it. */
export function rolesIn({ member }: MemberCall, task: StoredTask) {
  const roles = { ...isAbout(task, member.user_id) };
  if (task.bundle_id && member.client_role !== 'EMPLOYEE') roles.assigner = true;
  return (['assigner', 'assignee', 'follower'] as const).filter(role => roles[role]);
}

export const rightsTo = (call: MemberCall, task: StoredTask) =>
  taskRights(rolesIn(call, task).includes('assigner'));

/** Own tasks are seen only by those whom they concern. */
export const canSee = (call: MemberCall, task: StoredTask) =>
  Boolean(task.bundle_id) || rolesIn(call, task).length > 0;

export function findTask(call: MemberCall, id: unknown) {
  const task = tasksOf(call.company).find(one => `${one.id}` === `${id}`);
  if (!task || !canSee(call, task)) throw new HttpError(404);
  return task;
}

/** The task on whose check-list this item stands. */
export function findByItem({ company }: MemberCall, item: number) {
  const tasks = tasksOf(company);
  const task = tasks.find(({ time_entries = [] }) => time_entries.some(({ id }) => id === item));
  if (!task) throw new HttpError(404);
  return { tasks, task };
}

const SECTIONS = [
  { id: 751, name: 'Quá hạn', color: '#C6293C' },
  { id: 752, name: 'Hôm nay', color: '#2B5FE3' },
  { id: 753, name: 'Sắp tới', color: '' },
  { id: 754, name: 'Không có hạn', color: '' },
];

function sectionOf({ deadline_date }: StoredTask) {
  const today = serverTime().format(DAY);
  if (!deadline_date) return SECTIONS[3];
  if (deadline_date === today) return SECTIONS[1];
  return SECTIONS[deadline_date < today ? 0 : 2];
}

/** The statuses of a project or, without one, the sections of the caller's own list. */
export const groupsOf = ({ company }: MemberCall, bundle_id?: number) =>
  bundle_id
    ? statusesOf(company).filter(status => status.bundle_id === bundle_id)
    : SECTIONS.map(section => ({ ...section, is_section: 1 }));

export const groupIdOf = (task: StoredTask, bundle_id?: number) =>
  bundle_id ? task.status_id : sectionOf(task)?.id;

/** A task as the service sends it. */
export function showTask(call: MemberCall, task: StoredTask): Like<Task> {
  const { members } = call.company;
  const { bundles, labels } = projectsOf(call.company);
  const all = tasksOf(call.company);
  const person = (id?: number) => {
    const member = findMember(members, `${id}`);
    return member && { id: member.user_id, name: member.name };
  };
  const parts = all.filter(({ parent_id }) => parent_id === task.id);
  const parent = all.find(({ id }) => id === task.parent_id);
  const { files, label_ids, collaborator_ids, creator_id, form, ...shown } = task;
  return {
    ...shown,
    unsign_title: task.title
      .normalize('NFD')
      .replace(/[^\w ]/g, '')
      .trim()
      .replaceAll(' ', '-'),
    is_private: task.bundle_id ? 0 : 1,
    bundle_obj: bundles.find(({ id }) => id === task.bundle_id),
    status_obj: [...statusesOf(call.company), ...ownStatuses].find(({ id }) => id === task.status_id),
    section_obj: sectionOf(task),
    section_id: sectionOf(task)?.id,
    priority_obj: priorities.find(({ id }) => id === task.priority_id),
    assigned_user: person(task.assigned_id),
    collaborator_objs: collaborator_ids.map(person),
    labels: labels.filter(({ id }) => label_ids.includes(id)),
    deadline: task.deadline_date ? `${task.deadline_date} ${task.deadline_time ?? '23:59'}:00` : null,
    parent_obj: parent && showTask(call, parent),
    sub_task_count: parts.length,
    sub_task_done: parts.filter(({ is_done }) => is_done).length,
    comment_count: discussionsOf(call.company).get(`task/${task.id}`)?.length ?? 0,
    file_count: files.length,
    permission: rolesIn(call, task),
    time_entries: task.time_entries?.map(({ user_id, ...entry }) => ({
      ...entry,
      user_obj: person(user_id),
    })),
    created_user_obj: personWithSignature(call, creator_id),
    ...(form && showForm(call, form, task.is_done)),
  };
}

/** A project and its status, or else nobody would find the task. */
export function checkPlace(call: MemberCall, bundle_id?: number, status_id?: number) {
  if (!bundle_id) return;
  const isKnown = projectsOf(call.company).bundles.some(({ id }) => id === bundle_id);
  if (!isKnown) throw new Refusal(1, 'Không tìm thấy dự án.');
  const hasStatus = !status_id || groupsOf(call, bundle_id).some(({ id }) => id === status_id);
  if (!hasStatus) throw new Refusal(1, 'Trạng thái này không còn nữa.');
}

export function change(call: MemberCall, right: string | undefined, changes: Partial<StoredTask>) {
  const task = findTask(call, call.body.task_id);
  const isGranted = !right || !task.bundle_id || rightsTo(call, task)[right];
  if (!isGranted) throw new Refusal(403, 'Bạn không có quyền thay đổi công việc này.');
  const changed = { ...task, ...changes };
  if (changed.status_id !== task.status_id) checkPlace(call, changed.bundle_id, changed.status_id);
  const all = tasksOf(call.company);
  all.splice(all.indexOf(task), 1, changed);
  tellOf(call, 'update', changed, { old_status_id: task.status_id });
  return showTask(call, changed);
}

export function add(call: MemberCall, task: Partial<StoredTask> & Pick<StoredTask, 'title'>) {
  const all = tasksOf(call.company);
  const created: StoredTask = {
    creator_id: call.member.user_id,
    collaborator_ids: [],
    label_ids: [],
    customized_fields: {},
    is_task_approval: false,
    files: [],
    created_at: serverTime().format(DAY_TIME),
    ...task,
    is_done: 0,
    id: Math.max(6000, ...all.map(({ id }) => id)) + 1,
    sort_index: Math.max(0, ...all.map(({ sort_index }) => sort_index)) + 1,
  };
  all.push(created);
  tellOf(call, 'insert', created);
  return created;
}

export const canCreate = ({ member }: MemberCall, bundle_id?: number) =>
  !bundle_id || member.client_role !== 'EMPLOYEE';
