import { Form, type FormValue } from '@/platform/files/form';
import { addFiles } from '@/services/files/fileParts';
import type { FileStore } from '@/services/files/fileStore';

type Part = readonly [name: string, value: FormValue];

/** The parts of a form, in this order. What is undefined has none. */
export const toParts = (fields: Readonly<Record<string, FormValue | undefined>>): readonly Part[] =>
  Object.entries(fields).flatMap(([name, value]) => (value === undefined ? [] : [[name, value] as const]));

/** "items[0][name]", "items[0][amount]" and so on. */
export const toLineParts = <K extends string>(
  list: string,
  lines: readonly Readonly<Record<K, string | number>>[],
  names: readonly K[],
): readonly Part[] =>
  lines.flatMap((line, at) => names.map(name => [`${list}[${at}][${name}]`, line[name] || ''] as const));

/** The whole form with its files, of which none may be missing. */
export const toForm = async (parts: readonly Part[], files: FileStore) =>
  addFiles(new Form(parts), await files.ready(), { list: 'images_name[]' });
