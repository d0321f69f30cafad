import { Form, type FormValue } from '@/platform/files/form';
import { addFiles } from '@/services/files/fileParts';
import type { FileStore } from '@/services/files/fileStore';

type Part<Name> = readonly [name: Name, value: FormValue];

/** The parts of a form, in this order. What is undefined has none. */
export const toParts = <K extends string>(fields: { readonly [Name in K]?: FormValue }): readonly Part<K>[] =>
  Object.entries(fields).flatMap(([name, value]) =>
    value === undefined ? [] : [[name as K, value as FormValue] as const],
  );

/** "items[0][name]", "items[0][amount]" and so on. */
export const toLineParts = <List extends string, K extends string>(
  list: List,
  lines: readonly Readonly<Record<K, string | number>>[],
  names: readonly K[],
): readonly Part<`${List}[${number}][${K}]`>[] =>
  lines.flatMap((line, at) => names.map(name => [`${list}[${at}][${name}]`, line[name] || ''] as const));

/** The whole form with its files, of which none may be missing. */
export const toForm = async <Name extends string>(parts: readonly Part<Name>[], files: FileStore) =>
  addFiles(new Form(parts), await files.ready(), { list: 'images_name[]' });
