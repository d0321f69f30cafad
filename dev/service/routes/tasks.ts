/*
 * Handles tasks from lists and details to changes, check-lists and forms. A call's ids are first
 * brought into shape by idOf or idsOf, then findTask fetches the task, and most edits go through
 * change with the name of the right they need. Lists are filtered first, then paged, and only the
 * tasks of the chosen page are turned into replies by showTask. Creating, repeating and
 * duplicating all end in add. Check-list edits and deletion work on the stored array directly and
 * must keep that same array.
 */
import dayjs from 'dayjs';
import { findMember } from '../company/members';
import { projectsOf } from '../company/projects';
import { DAY } from '../company/serverTime';
import { storeFiles } from '../company/uploads';
import { pagedList } from '../pages';
import { Refusal } from '../reply';
import type { Area, ForeignRoutes, MemberCall, Routes } from '../route';
import { decideForm, drawSignature, type FilledForm, fill, forms, tellAboutForm } from '../tasks/forms';
import { dueDateElements, listTasks } from '../tasks/list';
import { placeOf } from '../tasks/place';
import { ownStatuses, priorities, statusesOf } from '../tasks/start';
import {
  add,
  canCreate,
  change,
  checkPlace,
  findByItem,
  findTask,
  groupIdOf,
  groupsOf,
  idOf,
  idsOf,
  rightsTo,
  showTask,
  tasksOf,
  tellOf,
} from '../tasks/tasks';

export const elements: Area['elements'] = {
  priority: priorities,
  status: ownStatuses,
  task_due_date: dueDateElements,
};

/**
 * Gives one page of one group. Both ids are compared as text, because the group may come from the
 * query or from a group object. Filtering comes before paging, so meta describes this group and
 * not the whole list.
 */
function pageOfGroup(call: MemberCall, group: unknown) {
  const bundle_id = idOf(call.query.bundle_id);
  const inGroup = listTasks(call).filter(task => `${groupIdOf(task, bundle_id)}` === `${group}`);
  const { items, meta } = pagedList(inGroup, call.query);
  return { items: items.map(task => showTask(call, task)), meta };
}

/** Changes the check-list that holds this item. */
function changeItem(call: MemberCall, changes?: object) {
  // Without changes the item is dropped, and with them it is kept and merged. For items 1, 2, 3
  // and id 2, a delete leaves 1 and 3, while a change leaves all three in order with 2 replaced.
  // The task is swapped for a new object at its old index, so the order of the tasks stays.
  const id = Number(call.body.time_entry_id);
  const { tasks, task } = findByItem(call, id);
  const kept = task.time_entries?.filter(entry => changes || entry.id !== id);
  const time_entries = kept?.map(entry => (entry.id === id ? { ...entry, ...changes } : entry));
  tasks.splice(tasks.indexOf(task), 1, { ...task, time_entries });
  return { id };
}

const checkLists: Routes = {
  'POST task/update-time-entry': call => {
    // All four fields are passed on even when they weren't sent, and an undefined value overwrites
    // the old one in the spread. The confirm call below passes is_done alone and so keeps the
    // rest.
    const { note, user_id, deadline, is_done } = call.body;
    return changeItem(call, { note, user_id: idOf(user_id), deadline, is_done: Boolean(is_done) });
  },
  'POST task/confirm-time-entry-done': call => changeItem(call, { is_done: Boolean(call.body.is_done) }),
  'POST task/delete-time-entry': call => changeItem(call),
};

const formRoutes: Routes = {
  'GET task-form/list': ({ query }) => forms.filter(({ bundle_id }) => `${bundle_id}` === query.bundle_id),
  'POST /api/upload/upload-file': call => ({ ids: storeFiles(call, 'files[]').map(({ id }) => id) }),
};

/**
 * An id that matches no member still gets a picture with status 200, drawn from an empty name.
 */
export const foreignRoutes: ForeignRoutes = {
  'GET /api/signatures/:id': ({ company, id }) => ({
    status: 200,
    headers: { 'Content-Type': 'image/svg+xml' },
    body: drawSignature(findMember(company.members, id)?.name ?? ''),
  }),
};

const lists: Routes = {
  'GET task/list-group-task': call => {
    // Each group starts at its first page whatever page was asked for; later pages come from
    // load-more. The query is copied, so the caller's own call keeps its values.
    const first = { ...call, query: { ...call.query, page: '1', is_all: '' } };
    const groups = groupsOf(call, idOf(call.query.bundle_id));
    return { items: groups.map(group => ({ ...group, ...pageOfGroup(first, group.id) })) };
  },
  'GET task/load-more': call => {
    // With is_check the reply tells only whether the task passes the current filters, without
    // sending any tasks. Otherwise section_id names the group, and status_id does so when there is
    // no section_id.
    const { is_check, task_id, section_id, status_id } = call.query;
    if (is_check) return { is_valid: listTasks(call).some(({ id }) => `${id}` === task_id) ? 1 : 0 };
    return pageOfGroup(call, section_id ?? status_id);
  },
  'GET task/list-sub-task': call => {
    const parts = tasksOf(call.company).filter(({ parent_id }) => `${parent_id}` === call.query.task_id);
    const { items, meta } = pagedList(parts, call.query);
    return { items: items.map(task => showTask(call, task)), meta };
  },
};

const single: Routes = {
  'GET task/detail': call => showTask(call, findTask(call, call.query.task_id)),
  'GET task/user-permission': call => ({ items: rightsTo(call, findTask(call, call.query.task_id)) }),

  'POST task/create': call => {
    const { title, description, task_id, bundle_id, status_id, assigned_id, deadline_date, deadline_time } =
      call.body;
    // Filling in a form needs no right to create tasks, but its place is checked like that of any
    // other task.
    const project = idOf(bundle_id);
    const { id, is_form, forms: answers } = call.body;
    if (!is_form && !canCreate(call, project)) throw new Refusal(403, 'Bạn không có quyền tạo công việc.');
    checkPlace(call, project, idOf(status_id));
    const parent_id = idOf(task_id);
    // In a project a missing status becomes the first one found for that project, and a missing
    // assignee stays empty. Outside a project there is no status, and the task falls to the
    // caller. The date keeps its first ten characters: "2024-05-03 17:30:00" becomes "2024-05-03".
    const created = add(call, {
      title: String(title),
      description: String(description ?? ''),
      parent_id,
      bundle_id: project,
      status_id:
        project &&
        (idOf(status_id) ?? statusesOf(call.company).find(status => status.bundle_id === project)?.id),
      assigned_id: idOf(assigned_id) ?? (project ? undefined : call.member.user_id),
      deadline_date: deadline_date ? String(deadline_date).slice(0, 10) : null,
      deadline_time: deadline_time ? String(deadline_time) : null,
      form: is_form ? fill(Number(id), answers as FilledForm['answers']) : undefined,
    });
    if (is_form) tellAboutForm(call, created);
    return showTask(call, created);
  },
  'POST task/check-done': call => {
    // A task made from a form is decided rather than ticked off, and returns before the looping
    // part. The decision is merged in for the message because task was read before change stores
    // it.
    const task = findTask(call, call.body.task_id);
    const is_done = Number(call.body.is_done);
    if (task.form) {
      const decided = decideForm(call, task.form, is_done);
      tellAboutForm(call, { ...task, ...decided });
      return change(call, undefined, decided);
    }
    const done = change(call, 'update-task-done', { is_done });
    // Read again after the change, so that the follow-up is built from the task as it is now
    // stored.
    const {
      title,
      loop_type,
      loop_interval,
      deadline_date,
      deadline_time,
      bundle_id,
      status_id,
      assigned_id,
    } = findTask(call, call.body.task_id);
    // A follow-up is made only when the task has just been set to done, loops and has a deadline
    // to count from. Undoing a tick therefore adds none.
    if (!loop_type || !done.is_done || !deadline_date) return done;
    // The interval counts only for loops that are not yearly, monthly or weekly, and only its
    // first number is used. From 2024-05-03 a weekly loop gives 2024-05-10, and a loop by days
    // with interval 3 gives 2024-05-06. A monthly step from 31 January lands on the last day of
    // February.
    const days = Number(idsOf(loop_interval)[0]);
    const units = { yearly: 'year', monthly: 'month', weekly: 'week' } as const;
    const unit = units[loop_type as keyof typeof units];
    const next = dayjs(deadline_date).add(unit ? 1 : days, unit ?? 'day');
    // Only these fields carry over. The loop is among them, so the new task will repeat in its
    // turn; the description, labels and files are not.
    const again = { title, loop_type, loop_interval, deadline_time, bundle_id, status_id, assigned_id };
    const next_task = showTask(call, add(call, { ...again, deadline_date: next.format(DAY) }));
    return { ...done, next_task };
  },
  'POST task/duplicate': call => {
    // All fields of the task are handed on, and only the creator is replaced by the caller.
    const task = findTask(call, call.body.task_id);
    return showTask(call, add(call, { ...task, creator_id: call.member.user_id }));
  },
  'POST task/delete': call => {
    // The deletion is told while the task is still in the list. Its direct parts go with it. The
    // array is emptied and refilled in place, since assigning a new one here would leave the
    // stored list as it was.
    const task = findTask(call, call.body.task_id);
    if (!rightsTo(call, task)['delete-task']) throw new Refusal(403, 'Bạn không có quyền xóa công việc này.');
    tellOf(call, 'delete', task);
    const all = tasksOf(call.company);
    const rest = all.filter(({ id, parent_id }) => id !== task.id && parent_id !== task.id);
    all.splice(0, all.length, ...rest);
    return { id: task.id };
  },
};

const changes: Routes = {
  'POST task/update-status': call => {
    // The old index is read first, to be kept when the call names no new place.
    const { sort_index } = findTask(call, call.body.task_id);
    return change(call, 'update-task-status', {
      status_id: idOf(call.body.status_id),
      sort_index: placeOf(call) ?? sort_index,
    });
  },
  'POST task/pick-bundle': call =>
    change(call, 'update-task-project', {
      bundle_id: idOf(call.body.bundle_id),
      status_id: idOf(call.body.status_id),
    }),
  'POST task/assign': call => {
    // A task without an assignee can be taken without the right to change assignees. Only
    // undefined counts as free.
    const isFree = findTask(call, call.body.task_id).assigned_id === undefined;
    const right = isFree ? undefined : 'update-task-assignee';
    return change(call, right, { assigned_id: idOf(call.body.assigned_id) });
  },
  'POST task/collaborators': call =>
    change(call, 'update-task-comment', { collaborator_ids: idsOf(call.body.collaborator_ids) }),
  'POST task/set-label': call => change(call, 'update-task-label', { label_ids: idsOf(call.body.label_ids) }),
  'POST task/update-deadline': call => {
    const { start_date, deadline_date, deadline_time } = call.body as Record<string, string | null>;
    return change(call, 'update-task-deadline', { start_date, deadline_date, deadline_time });
  },
  'POST task/update-looping': call => {
    const { loop_type, loop_interval } = call.body;
    return change(call, 'update-task-deadline', { loop_type: loop_type as string | null, loop_interval });
  },
  'POST task/update-priority': call =>
    change(call, 'update-task-priority', { priority_id: idOf(call.body.priority_id) }),
  'POST task/update-task-custom-fields': call => {
    // A choice is stored with its title and colour, so it can be shown without looking up the
    // field; any other value is stored as sent. The comparison is strict, so an option id sent in
    // another type isn't recognised as a choice. The other custom fields are spread back in
    // because the whole object is replaced.
    const { task_id, customized_field_id, value } = call.body;
    const { customized_fields } = findTask(call, task_id);
    const field = projectsOf(call.company).fields.find(({ id }) => id === Number(customized_field_id));
    const option = field?.options?.find(({ id }) => id === value);
    const stored = option ? { value: option.id, title: option.title, color: option.color } : value;
    return change(call, 'update-task-attribute', {
      customized_fields: { ...customized_fields, [`${customized_field_id}`]: stored },
    });
  },
  'POST task/update-check-done-type': call =>
    change(call, undefined, { is_task_approval: Boolean(call.body.is_task_approval) }),
  /** Writes the whole task: what isn't sent is emptied. */
  'POST task/update': call => {
    const { title, description, priority_id, status_id, start_date, is_done, assigned_id, location } =
      call.body;
    // The deadline comes as one text: "2024-05-03 17:30:00" splits into the day and the time.
    // Without a deadline both end up as null.
    const { deadline, deadline_date: chosen } = call.body;
    const [deadline_date, time] = deadline ? String(deadline).split(' ') : [null];
    // The old time decides whether the new one counts. If the task had a time, the sent one is
    // kept, even 23:59:00 as "23:59". If it had none, a time is stored only when deadline_date was
    // sent too and the time isn't 23:59:00, which then stands for a day without a time: 17:30:00
    // gives "17:30", 23:59:00 gives null.
    const { deadline_time } = findTask(call, call.body.task_id);
    return change(call, undefined, {
      title: String(title),
      description: String(description ?? ''),
      priority_id: idOf(priority_id),
      status_id: idOf(status_id),
      start_date: start_date ? String(start_date) : null,
      is_done: Number(is_done),
      assigned_id: idOf(assigned_id),
      location: location as object | undefined,
      deadline_date,
      deadline_time: (deadline_time || (chosen && time !== '23:59:00')) && time ? time.slice(0, 5) : null,
    });
  },
  'POST task/upload-file': call => {
    // The new files are put after the old ones, and only the new ones are sent back.
    const added = storeFiles(call, 'files[]');
    const { files } = findTask(call, call.body.task_id);
    change(call, 'update-task-files', { files: [...files, ...added] });
    return added;
  },
};

export const routes: Routes = { ...lists, ...single, ...changes, ...formRoutes, ...checkLists };
