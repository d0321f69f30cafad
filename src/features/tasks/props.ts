import type { Edits } from '@/records/changeRecord';
import type { StoredFile } from '@/services/files/attachment';
import type { ApprovalProcess, Employee, Id, Person, TaskBundle, TaskLabel } from '@/state';
import type { EmployeeListProps } from '@/subjects/employees/useEmployeeList';

type Flag = boolean | number;

export interface TaskChoice {
  readonly id: Id;
  readonly name?: string;
  readonly color?: string;
}

/** What was filled in, if the task is a form. */
interface FilledForm {
  readonly title?: string;
  /** HTML, with "[[" and "]]" around the ids of the fields whose answers belong there. */
  readonly html_content?: string | null;
  readonly forms?: readonly TaskFormField[];
}

/** Links know only the ids of a task. */
export interface Task extends Omit<ApprovalProcess, 'status'> {
  readonly id: Id;
  readonly title?: string;
  /** HTML. */
  readonly description?: string;
  /** Missing for private tasks. */
  readonly bundle_id?: Id;
  readonly bundle_obj?: TaskBundle;
  readonly is_private?: Flag;
  readonly status_id?: Id;
  readonly status_obj?: TaskChoice;
  /** Where the task stands in the user's own list. */
  readonly section_id?: Id;
  readonly section_obj?: TaskChoice;
  readonly priority_obj?: TaskChoice | null;
  readonly assigned_user?: Employee | readonly Employee[];
  readonly collaborator_objs?: readonly Employee[];
  readonly start_date?: string | null;
  readonly deadline?: string | null;
  readonly deadline_date?: string | null;
  /** Only set if a time was chosen as well as a day. */
  readonly deadline_time?: string | null;
  /** How the task repeats, and on which days. */
  readonly loop_type?: string | null;
  readonly loop_interval?: unknown;
  readonly duration?: number;
  readonly recurring_obj?: { readonly value?: string } | null;
  readonly location?: {
    readonly name?: string;
    readonly latitude?: number;
    readonly longitude?: number;
  } | null;
  /** The check-list. */
  readonly time_entries?: readonly TaskTimeEntry[];
  /** By the field's id. */
  readonly customized_fields?: Readonly<Record<string, unknown>> | null;
  readonly unsign_title?: string;
  readonly labels?: readonly TaskLabel[];
  readonly parent_obj?: Task;
  readonly sub_task_count?: number;
  readonly sub_task_done?: number;
  readonly comment_count?: number;
  readonly file_count?: number;
  /** True or 1: done or approved; 2: to be changed; -1: denied. */
  readonly is_done?: Flag;
  readonly is_task_approval?: Flag;
  readonly is_form?: Flag;
  readonly form_info?: FilledForm | null;
  readonly created_user_obj?: Person | null;
  readonly created_at?: string;
  readonly approval_info?: { readonly is_approvable?: Flag };
  /** The user's roles in this task. */
  readonly permission?: readonly string[];
  /** The highest comes first. */
  readonly sort_index?: number;
}

interface TaskDetailProps {
  readonly data: Task;
}

/** A project as links and lists know it. */
type KnownBundle = Partial<TaskBundle> & Pick<TaskBundle, 'id'>;

export interface ProjectTasksProps {
  readonly bundle: KnownBundle;
}

interface NewTaskProps {
  readonly bundle?: KnownBundle;
  /** The status that is suggested. */
  readonly status?: TaskChoice;
  /** The task that the new one is a part of. */
  readonly parent?: Task;
}

export type DueDate = Pick<
  Task,
  'start_date' | 'deadline_date' | 'deadline_time' | 'loop_type' | 'loop_interval'
>;

interface DueDateProps {
  readonly given: DueDate;
  /** Resolves to false if it couldn't be stored: the page then stays open. */
  readonly onDone: (due: DueDate) => Promise<boolean | undefined>;
}

export type NamedColor = Pick<TaskChoice, 'name' | 'color'>;

interface ColorNameProps {
  readonly title: string;
  readonly item?: Partial<TaskChoice>;
  readonly onSave: (item: NamedColor, edits: Edits<NamedColor>) => Promise<unknown>;
}

interface CloneProjectProps {
  readonly bundle: KnownBundle;
}

interface ProjectFormProps {
  readonly bundle?: TaskBundle;
  readonly isEdit?: boolean;
}

interface ProjectIconProps {
  readonly bundle: TaskBundle;
  readonly selectedIcon?: string;
  readonly selectedColor?: string;
}

interface TaskLabelsProps {
  readonly bundle: KnownBundle;
  readonly selectedItem?: readonly TaskLabel[];
  /** Resolves to false if they couldn't be stored: the page then stays open. */
  readonly onSelectItem: (labels: readonly TaskLabel[]) => Promise<boolean | undefined>;
}

export interface TaskFormField {
  readonly id: Id;
  /** "single_text", "dropdown", "table", "attachment" and so on */
  readonly key: string;
  readonly name: string;
  readonly require?: Flag;
  /** The choices, or the columns of a table. */
  readonly options?: readonly { readonly id?: Id; readonly title: string; readonly isNum?: Flag }[];
  /** What was filled in: a text, or the HTML of a table. */
  readonly content?: string | null;
  readonly files?: readonly StoredFile[];
  /** Of a signature: the step of the approval whose people sign, from 1. */
  readonly grade?: number;
  /** Of a signature: names its place on the form's page instead of `id`. */
  readonly _id?: Id;
}

export interface TaskForm {
  readonly id: Id;
  readonly title: string;
  readonly arrCardOption?: readonly TaskFormField[] | null;
}

interface TaskFormProps {
  /** The task to which the filled form is added. */
  readonly data: Task;
  readonly forms: TaskForm;
}

/** An item of a task's check-list. */
export interface TaskTimeEntry {
  readonly id: Id;
  readonly note?: string;
  readonly user_obj?: Employee;
  readonly deadline?: string;
  readonly is_done?: Flag;
}

interface CheckListItemProps {
  readonly data: Pick<TaskTimeEntry, 'id'>;
  readonly task: Pick<Task, 'id'>;
}

interface TaskEditorProps {
  readonly data: Task;
}

interface ProjectMembersProps
  extends Pick<EmployeeListProps, 'multiSelect' | 'selectedEmployees' | 'onMultiSelectDone'> {
  readonly bundle_id: Id;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    WORK_TASK: object;
    NEW_TASK: NewTaskProps;
    TASK_DUE_DATE: DueDateProps;
    CLONE_PROJECT: CloneProjectProps;
    COLOR_NAME: ColorNameProps;
    TASK_DETAIL: TaskDetailProps;
    TEAM_TASK_LIST: ProjectTasksProps;
    CREATE_PROJECT: ProjectFormProps;
    SELECT_ICON_TASK_GROUP: ProjectIconProps;
    SELECT_LABELS: TaskLabelsProps;
    TASK_FORM_SUBMIT: TaskFormProps;
    SUBTASK_DETAIL: CheckListItemProps;
    EDIT_TASK: TaskEditorProps;
    TASK_EMPLOYEE_LIST: ProjectMembersProps;
  }
}

declare module '@/records/stored' {
  interface Records {
    task: Task;
    project: TaskBundle;
  }
}
