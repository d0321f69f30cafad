/*
 * Keeps the files sent to a company and describes them for replies. An upload is found by its
 * place in the list, so the list may only grow at its end.
 */
import type { SentFile } from '../body';
import { Refusal } from '../reply';
import type { Call } from '../route';
import { createSharedPart } from './part';

export const uploadsOf = createSharedPart(() => [] as SentFile[]);

export interface StoredFile {
  readonly id: number;
  readonly path: string;
  readonly name: string;
  readonly url: string;
  readonly extension?: string;
}

export function showUpload({ company, origin }: Call, id: number) {
  // Ids start at 1, because `push` in `storeFile` returns the new length: the first file has id 1
  // and index 0.
  const file = uploadsOf(company)[id - 1];
  if (!file) throw new Refusal(1, 'Không tìm thấy tệp đính kèm.');
  const extension = file.name.split('.').at(-1);
  return {
    id,
    path: `uploads/${id}.${extension}`,
    url: `${origin}/api/files/${id}`,
    name: encodeURIComponent(file.name),
    mime: file.type,
    extension,
  };
}

/**
 * If a name was sent more than once, the last part counts.
 */
const partOf = ({ fields }: Pick<Call, 'fields'>, part: unknown) =>
  fields.findLast(([name]) => name === part)?.[1];

export function storeFile(call: Call, part: string) {
  const file = partOf(call, part) as SentFile | undefined;
  // Missing and empty files are refused before anything is stored.
  if (!file?.size) throw new Refusal(1, 'Tệp đính kèm bị trống.');
  return showUpload(call, uploadsOf(call.company).push(file));
}

/**
 * The files whose parts are named in this list: "files[]". A part that holds an id stands for one of the files that
 * the record had before.
 */
export const storeFiles = (call: Call, list: string, before: readonly StoredFile[] = []) =>
  call.fields
    .filter(([name]) => name === list)
    .map(([, part]) => {
      // Ids are compared as text. A part that matches no earlier file is taken as the name of
      // another part, which holds the new file.
      const held = before.find(({ id }) => `${id}` === partOf(call, part));
      return held ?? storeFile(call, String(part));
    });
