import type { Id } from '@/state';
import { VIDEO_EXTENSIONS } from '../constants';
import { getDecodeUriContent } from '../words/text';

/** A file that was picked on this device or, with an `id`, that the service stores. */
export interface Attachment {
  readonly filename?: string;
  /** Some stored files have this in place of `filename`. */
  readonly name?: string;
  readonly path: string;
  readonly mime?: string;
  /** Of a stored file, whose address may end in a signature. */
  readonly extension?: string;
  /** In bytes. */
  readonly size?: number;
  readonly id?: Id;
  /** Where a stored file can be fetched. */
  readonly url?: string;
}

/** The service sends the address of some files only as `url`. */
export type StoredFile = Omit<Attachment, 'path'> & {
  readonly url: string;
  readonly path?: string;
};

export const toAttachment = (file: StoredFile): Attachment => ({ ...file, path: file.path ?? file.url });

const OFFICE = 'application/vnd.openxmlformats-officedocument';
const types: Readonly<Record<string, string>> = {
  pdf: 'application/pdf',
  doc: 'application/msword',
  docx: `${OFFICE}.wordprocessingml.document`,
  xls: 'application/vnd.ms-excel',
  xlsx: `${OFFICE}.spreadsheetml.sheet`,
  ppt: 'application/vnd.ms-powerpoint',
  pptx: `${OFFICE}.presentationml.presentation`,
  txt: 'text/plain',
  csv: 'text/csv',
  zip: 'application/zip',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  gif: 'image/gif',
  webp: 'image/webp',
  heic: 'image/heic',
  heif: 'image/heif',
  ...Object.fromEntries(VIDEO_EXTENSIONS.map(extension => [extension, `video/${extension}`])),
};

const kinds = { pdf: 'pdf', doc: 'word', docx: 'word', xls: 'excel', xlsx: 'excel' } as const;
type FileKind = (typeof kinds)[keyof typeof kinds] | 'picture' | 'video' | 'other';

const getFileNameFromPath = (path = '') => path.slice(path.lastIndexOf('/') + 1);

/** Phones percent-encode the names of the files that they send, and the service stores them so. */
export const getFileName = ({ filename, name, path, url }: Attachment | StoredFile) =>
  getDecodeUriContent(filename || name || getFileNameFromPath(path ?? url));

const toSegment = (text: string) => text.replace(/[^\p{L}\p{N}._-]+/gu, '_').slice(-60);

/** Stands for an address, of which any part may be what tells it from another. */
const toNumber = (address: string) =>
  Array.from(address).reduce((sum, sign) => (257 * sum + (sign.codePointAt(0) ?? 0)) % (2 ** 44 - 17), 0);

/** Under which a stored file is kept on this device. Others may have the same name, and names may hold "../". */
export const getKeptName = (file: Attachment) =>
  `${toSegment(String(file.id ?? toNumber(file.url ?? file.path)))}_${toSegment(getFileName(file))}`;

/** Without the dot, in lower case; empty if there is none. */
export const getExtension = (file: Attachment | StoredFile) =>
  (
    file.extension ||
    /\.([a-z\d]{1,5})$/i.exec(getFileName(file))?.[1] ||
    /\.([a-z\d]{1,5})$/i.exec(file.path ?? file.url ?? '')?.[1] ||
    ''
  ).toLowerCase();

export const getMimeType = (file: Attachment) =>
  file.mime || types[getExtension(file)] || 'application/octet-stream';

export function getFileKind(file: Attachment): FileKind {
  const type = getMimeType(file);
  if (type.startsWith('image/')) return 'picture';
  if (type.startsWith('video/')) return 'video';
  const extension = getExtension(file);
  return Object.hasOwn(kinds, extension) ? kinds[extension as keyof typeof kinds] : 'other';
}

export const isPicture = (file: Attachment) => getFileKind(file) === 'picture';

/** Where its content is: on this device, or at the service. */
export const getFileUri = ({ url, path }: Attachment) => (url?.startsWith('http') ? url : path);
