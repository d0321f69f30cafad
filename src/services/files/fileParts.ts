import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/files';
import { Form, type FormValue } from '@/platform/files/form';
import { NotSent } from '../notices/failures';
import { buildFile } from '.';
import { type Attachment, getFileName, getMimeType } from './attachment';

interface Naming<List, Prefix> {
  /** The parts that name each file, such as "files[]". */
  readonly list: List | readonly List[];
  /** How the names of the files' own parts begin. */
  readonly prefix?: Prefix;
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
export async function addFiles<Name extends string, List extends string, Prefix extends string = 'image_'>(
  form: Form<Name>,
  files: readonly Attachment[],
  { list, prefix = 'image_' as Prefix, first = 0 }: Naming<List, Prefix>,
): Promise<Form<Name | List | `${NoInfer<Prefix>}${number}`>> {
  const contents = await Promise.all(files.map(readFile));
  const parts = contents.flatMap((content, index) => {
    const name = `${prefix}${first + index}` as const;
    const lists = [list].flat() as readonly List[];
    return [[name, content] as const, ...lists.map(key => [key, name] as const)];
  });
  return new Form<Name | List | `${Prefix}${number}`>([...form.parts, ...parts]);
}
