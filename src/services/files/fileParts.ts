import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/files';
import { Form, type FormValue } from '@/platform/files/form';
import { NotSent } from '../notices/failures';
import { buildFile } from '.';
import { type Attachment, getFileName, getMimeType } from './attachment';

interface Naming {
  /** The parts that name each file, such as "files[]". */
  readonly list: string | readonly string[];
  /** How the names of the files' own parts begin. */
  readonly prefix?: string;
  /** The number of the first file, if the form already has others. */
  readonly first?: number;
}

/** What a part holds for a file: its content or, for a stored one, its id. Rejects if it can't be read. */
export async function readFile(file: Attachment): Promise<FormValue> {
  if (file.id !== undefined) return file.id;
  const name = getFileName(file);
  const content = await buildFile(name, file.path, getMimeType(file));
  if (!content) throw new NotSent(getIntl().formatMessage(Messages.cannot_read_file, { name }));
  return content;
}

/**
 * Adds each file as a part of its own, and that part's name to the lists. A stored file is sent as its id. Rejects
 * if a file can't be read, so that nothing is sent without it.
 */
export async function addFiles(
  form: Form,
  files: readonly Attachment[],
  { list, prefix = 'image_', first = 0 }: Naming,
) {
  const contents = await Promise.all(files.map(readFile));
  const parts = contents.flatMap((content, index) => {
    const name = `${prefix}${first + index}`;
    return [[name, content] as const, ...[list].flat().map(key => [key, name] as const)];
  });
  return new Form([...form.parts, ...parts]);
}
