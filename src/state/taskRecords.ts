import type { Id } from './records';

type Flag = boolean | number;

/** Rights by name. For a project, an entry named after a role holds what that role may do with a task. */
export type TaskPrivilege = Readonly<Record<string, Flag | Readonly<Record<string, Flag>>>>;

export interface TaskBundle {
  readonly id: Id;
  readonly name: string;
  /** A glyph of the icon font. */
  readonly icon?: string;
  readonly color?: string;
  readonly user_count?: number;
  readonly managers?: readonly { readonly id: Id }[];
  readonly created_user_obj?: { readonly id: Id };
  readonly permission?: TaskPrivilege;
}

export interface TaskLabel {
  readonly id: Id;
  readonly name: string;
  readonly color: string;
  /** "private" for labels of tasks without a project. */
  readonly bundle_id: Id;
}

/** A field that a project has added to its tasks. */
export interface TaskCustomField {
  readonly id: Id;
  readonly title: string;
  readonly key: string;
  /** Whether the field is built in, not added by the project. */
  readonly is_default?: Flag;
  readonly options?: readonly { readonly id: Id; readonly title: string; readonly color?: string }[];
  /** The unit shown after a number. */
  readonly format?: { readonly icon?: string };
}

/** A change to a project's task, as received over the realtime channel. */
export interface TaskBundleMessage {
  readonly data: {
    readonly data: {
      /** "task_bundle_" followed by the project's id. */
      readonly sub_name: string;
      readonly action: 'insert' | 'update' | 'delete';
      readonly task?: { readonly id: Id };
      readonly task_rule?: { readonly title: string };
    };
  };
}
