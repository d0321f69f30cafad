import type { StoredFile } from '@/services/files/attachment';
import type { Files } from '@/services/rest/endpoints';
import type { PagedList } from '@/services/rest/restClient';
import type {
  Employee,
  Id,
  PageMeta,
  TaskBundle,
  TaskCustomField,
  TaskLabel,
  TaskPrivilege,
  Unit,
} from '@/state';
import type { Task, TaskChoice, TaskForm, TaskFormField } from './props';

/** A branch or a position of a project. */
export interface ProjectUnit {
  readonly value: Id;
  readonly label: string;
}

/** A project with everybody who takes part in it: by name, or by where they work. */
export interface ProjectDetail extends Pick<TaskBundle, 'icon' | 'color'> {
  readonly name?: string;
  readonly managers?: readonly Employee[];
  /** Some have only a `user_id`. */
  readonly users?: readonly (Omit<Employee, 'id'> & { readonly id?: Id; readonly user_id?: Id })[];
  readonly departments?: readonly Unit[];
  readonly branches?: readonly ProjectUnit[];
  readonly positions?: readonly ProjectUnit[];
}

/** Which tasks a list holds. What is empty or missing narrows nothing. */
export interface TaskFilter {
  /** The project. Missing for the user's own list. */
  readonly bundle_id?: Id;
  readonly keyword?: string;
  /** "all_task", or "parent_task" for those that are no part of another one. */
  readonly task_level?: readonly Id[];
  /** "completed", "not_completed", "approved", "request_changes", "rejected" or "all". */
  readonly status_complete?: readonly Id[];
  readonly due_dates?: readonly string[];
  readonly priority_ids?: readonly Id[];
  readonly label_ids?: readonly Id[];
  readonly collaborator_ids?: readonly Id[];
  /** What the user is for an own task: "assigner", "assignee" or "follower". */
  readonly private_roles?: readonly Id[];
}

/** A status of a project, or a section of the user's own list, with its first tasks. */
export interface SentGroup extends TaskChoice {
  readonly is_section?: boolean | number;
  readonly items?: readonly Task[];
  readonly meta?: Partial<PageMeta>;
}

interface NewTaskFields {
  readonly title?: string;
  readonly description?: string;
  /** Null for an own task. */
  readonly bundle_id?: Id | null;
  readonly status_id?: Id;
  readonly assigned_id?: Id | null;
  readonly deadline_date?: string;
  readonly deadline_time?: string;
  /** The task that this one is a part of. */
  readonly task_id?: Id;
}

/** A form that was filled in, as a part of a task. */
interface FilledFormFields extends NewTaskFields {
  readonly id: Id;
  readonly is_form: 1;
  readonly position: 'first';
  readonly forms: readonly TaskFormField[];
}

/** A whole task. What is left out gets emptied. */
interface TaskFields {
  readonly task_id: Id;
  readonly title?: string;
  readonly description?: string;
  readonly bundle_id?: Id;
  readonly status_id: Id;
  readonly priority_id: Id | null;
  readonly assigned_id: Id | null;
  /** All of them, for tasks with several. */
  readonly assigner_ids?: readonly Id[];
  readonly start_date?: string | null;
  readonly deadline?: string;
  readonly deadline_date?: string | null;
  readonly duration: number;
  readonly recurring_type?: string;
  readonly location?: Task['location'];
  readonly is_done: number;
}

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
    /* One task. What changes it answers with the task as it is now. */
    'GET task/detail': { query: { task_id: Id }; reply: Task };
    'POST task/create': { body: NewTaskFields | FilledFormFields; reply: Task };
    'POST task/update': { body: TaskFields; reply: Task };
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
      /** With the next occurrence of a repeating task. */
      reply: Task & { readonly next_task?: Task | null };
    };
    'POST task/delete': { body: { task_id: Id } };
    'POST task/pick-bundle': { body: { task_id: Id; bundle_id: Id; status_id: Id } };
    'GET task/user-permission': { query: { task_id: Id }; reply: { readonly items?: TaskPrivilege } };
    'GET task/list-sub-task': { query: { task_id: Id }; reply: PagedList<Task> };
    'POST task/upload-file': { body: { task_id: Id } & Files<'files[]'>; reply: readonly StoredFile[] };

    /* The items of its check-list. */
    'POST task/update-time-entry': {
      body: { time_entry_id: Id; note?: string; user_id?: Id; deadline?: string; is_done?: boolean | number };
    };
    'POST task/confirm-time-entry-done': { body: { time_entry_id: Id; is_done: boolean } };
    'POST task/delete-time-entry': { body: { task_id: Id; time_entry_id: Id } };

    /* Tasks in groups: by the statuses of a project, or by the sections of the user's own list. */
    'GET task/list-group-task': { query: TaskFilter; reply: { readonly items?: readonly SentGroup[] } };
    /** More tasks of one group. With `is_check`, whether the filter lets a task pass. */
    'GET task/load-more': {
      query: TaskFilter & { section_id?: Id; status_id?: Id; is_check?: number; task_id?: Id };
      reply: Partial<PagedList<Task>> & { readonly is_valid?: unknown };
    };

    /* Projects, which the service calls bundles. */
    'GET task-bundle/detail': { query: { bundle_id: Id }; reply: ProjectDetail };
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

    /* The statuses, labels, fields and forms of a project. */
    'GET task-bundle-status/list': { query: { bundle_id?: Id }; reply: readonly TaskChoice[] };
    'POST task-bundle-status/create': { body: StatusFields; reply: TaskChoice };
    'POST task-bundle-status/update': { body: StatusFields; reply: TaskChoice };
    'POST task-bundle-status/delete': { body: { status_id: Id } };
    'POST task-label/create': { body: LabelFields; reply: TaskLabel };
    'POST task-label/update': { body: LabelFields; reply: TaskLabel };
    'POST task-label/delete': { body: { label_id: Id; bundle_id: Id } };
    'GET task-field/list': { query: { bundle_id: Id }; reply: readonly TaskCustomField[] };
    'GET task-form/list': { query: { bundle_id?: Id }; reply: readonly TaskForm[] };

    /** The files of a form, which are stored before the form itself. */
    'POST api/upload/upload-file': {
      body: { 'object_info[type]': string; from: string; object_ib: string } & Files<'files[]'>;
      reply: { readonly ids: readonly Id[] };
    };
  }
}
