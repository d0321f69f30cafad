import type { Files } from '@/services/rest/endpoints';
import type { PagedList } from '@/services/rest/restClient';
import type { Employee, Id, TaskBundle, TaskCustomField, TaskLabel, TaskPrivilege, Unit } from '@/state';
import type { toBody } from './detail/toBody';
import type { SentGroup } from './lists/useTaskGroups';
import type { Task, TaskChoice, TaskForm, TaskFormField } from './props';

export interface Choice {
  readonly value: Id;
  readonly label: string;
}

export interface Detail {
  readonly name?: string;
  readonly managers?: readonly Employee[];
  /** Some have only a `user_id`. */
  readonly users?: readonly (Omit<Employee, 'id'> & { readonly id?: Id; readonly user_id?: Id })[];
  readonly departments?: readonly Unit[];
  readonly branches?: readonly Choice[];
  readonly positions?: readonly Choice[];
}

interface Done extends Task {
  /** The next occurrence of a repeating task. */
  readonly next_task?: Task | null;
}

/** How lists of tasks are narrowed. Fields of the project are filtered under their own keys. */
type TaskFilter = Readonly<Record<string, unknown>>;

interface ProjectFields {
  readonly name: string;
  readonly user_ids: readonly Id[];
  readonly branch_ids?: readonly Id[];
  readonly department_ids?: readonly Id[];
  readonly position_ids?: readonly Id[];
}

interface StatusFields {
  readonly bundle_id?: Id;
  readonly status_id?: Id;
  readonly name?: string;
  readonly color?: string;
  readonly position?: string;
}

interface LabelFields {
  readonly bundle_id: Id;
  readonly label_id?: Id;
  readonly name?: string;
  readonly color?: string;
}

declare module '@/services/rest/endpoints' {
  interface Endpoints {
    /* Each of these answers with the task as it is now. */
    'GET task/detail': { query: { task_id: Id }; reply: Task };
    'POST task/create': {
      body: {
        title?: string;
        description?: string;
        /** Null for an own task. */
        bundle_id?: Id | null;
        status_id?: Id;
        assigned_id?: Id | null;
        deadline_date?: string;
        deadline_time?: string;
        position?: string;
        /** The task that this one is a part of. */
        task_id?: Id;
        /** The form that was filled in. */
        id?: Id;
        is_form?: number;
        forms?: readonly TaskFormField[];
      };
      reply: Task;
    };
    /** Writes the whole task. */
    'POST task/update': { body: ReturnType<typeof toBody> & { deadline_date?: string | null }; reply: Task };
    'POST task/duplicate': { body: { task_id: Id }; reply: Task };
    'POST task/assign': { body: { task_id: Id; assigned_id: Id; onboarding_code?: string }; reply: Task };
    'POST task/collaborators': { body: { task_id: Id; collaborator_ids: readonly Id[] }; reply: Task };
    'POST task/set-label': { body: { task_id: Id; label_ids: readonly Id[] }; reply: Task };
    'POST task/update-priority': { body: { task_id: Id; priority_id?: Id | null }; reply: Task };
    'POST task/update-status': {
      body: { task_id: Id; status_id?: Id; sort_index?: number; position?: string; sort_task_id?: Id | null };
      reply: Task;
    };
    'POST task/update-deadline': {
      body: {
        task_id: Id;
        start_date?: string | null;
        deadline_date?: string | null;
        deadline_time?: string | null;
      };
      reply: Task;
    };
    'POST task/update-looping': {
      body: { task_id: Id; is_looping?: boolean; loop_type?: string | null; loop_interval?: unknown };
      reply: Task;
    };
    'POST task/update-check-done-type': {
      body: { task_id: Id; is_task_approval: boolean | number };
      reply: Task;
    };
    'POST task/update-task-custom-fields': {
      body: { task_id: Id; customized_field_id: Id; value: unknown };
      reply: Task;
    };
    'POST task/check-done': {
      body: { task_id: Id; is_done?: boolean | number; onboarding_code?: string };
      reply: Done;
    };

    'POST task/delete': { body: { task_id: Id } };
    'POST task/pick-bundle': { body: { task_id: Id; bundle_id: Id; status_id: Id } };
    'GET task/user-permission': { query: { task_id: Id }; reply: { readonly items?: TaskPrivilege } };
    'GET task/list-sub-task': { query: { task_id: Id }; reply: PagedList<Task> };
    'POST task/upload-file': { body: { task_id: Id } & Files<'files[]'> };

    /** The items of the check-list. */
    'POST task/update-time-entry': {
      body: { time_entry_id: Id; note?: string; user_id?: Id; deadline?: string; is_done?: boolean | number };
    };
    'POST task/confirm-time-entry-done': { body: { time_entry_id: Id; is_done: boolean } };
    'POST task/delete-time-entry': { body: { task_id: Id; time_entry_id: Id } };

    /** The tasks of a project or, without one, the user's own, in groups. */
    'GET task/list-group-task': { query: TaskFilter; reply: { readonly items?: readonly SentGroup[] } };
    /** More tasks of one group. With `is_check`, whether the filter lets a task pass. */
    'GET task/load-more': {
      query: TaskFilter;
      reply: Partial<PagedList<Task>> & { readonly is_valid?: unknown };
    };

    'GET task-bundle/detail': { query: { bundle_id: Id }; reply: Detail };
    'GET bundle/list-user': { query: { bundle_id: Id }; reply: readonly Employee[] };
    'POST bundle/create': { body: ProjectFields & { onboarding_code?: string }; reply: TaskBundle };
    'POST bundle/update': { body: ProjectFields & { bundle_id?: Id }; reply: TaskBundle };
    'POST bundle/delete': { body: { bundle_id: Id } };
    'POST task-bundle/update-manager': { body: { bundle_id?: Id; manager_ids: readonly Id[] } };
    'POST task-bundle/set-icon': {
      body: { bundle_id: Id; color?: string; icon?: string };
      reply: TaskBundle;
    };
    'POST task-bundle/clone-bundle': { body: { bundle_id: Id; option: object }; reply: TaskBundle };

    'GET task-bundle-status/list': { query: { bundle_id?: Id }; reply: readonly TaskChoice[] };
    'POST task-bundle-status/create': { body: StatusFields; reply: TaskChoice };
    'POST task-bundle-status/update': { body: StatusFields; reply: TaskChoice };
    'POST task-bundle-status/delete': { body: { status_id: Id } };
    'POST task-label/create': { body: LabelFields; reply: TaskLabel };
    'POST task-label/update': { body: LabelFields; reply: TaskLabel };
    'POST task-label/delete': { body: { label_id: Id; bundle_id: Id } };
    /** The fields that a project has added to its tasks, and its forms. */
    'GET task-field/list': { query: { bundle_id: Id }; reply: readonly TaskCustomField[] };
    'GET task-form/list': { query: { bundle_id?: Id }; reply: readonly TaskForm[] };

    'POST api/upload/upload-file': {
      body: { 'object_info[type]': string; from: string; object_ib: string } & Files<'files[]'>;
      reply: { readonly ids: readonly Id[] };
    };
  }
}
