import type { TaskFormField } from '../props';
import { type Cells, writeTable } from './writeTable';

type Option = NonNullable<TaskFormField['options']>[number];

export interface Line {
  readonly key: number;
  readonly cells: Cells;
}

/** What was filled into a field. */
export interface Answer {
  readonly content?: string;
  /** What the content names, if it was chosen. */
  readonly chosen?: readonly Option[];
  /** Of a table, once somebody has changed it. */
  readonly lines?: readonly Line[];
}

export type Answers = Readonly<Record<string, Answer | undefined>>;

export const isMissing = ({ require }: TaskFormField, { content, lines }: Answer = {}, hasFiles = false) =>
  Boolean(require) && !content && !lines && !hasFiles;

export const isMailAddress = (text: string) => /^\w+([.-]\w+)*@\w+([.-]\w+)*\.\w{2,3}$/.test(text);

/** A field as the service takes it, with its stored `files`. Empty addresses are left out. */
export function toSent(field: TaskFormField, { content, lines }: Answer = {}, files?: object) {
  if (field.key === 'mail' && !content) return [];
  if (field.key !== 'table') return [{ ...field, content, ...files }];
  const rows = lines?.map(({ cells }) => cells);
  return [{ ...field, data: rows, content: writeTable(field, rows ?? []) }];
}
