import { Form } from '@/platform/files/form';
import { type Id, selectors } from '@/state';
import type { Attachment } from '../files/attachment';
import { addFiles } from '../files/fileParts';
import { getRequest, postRequest, readKnownPage, readPage } from '../rest/restClient';
import { getStore } from '../store';
import { convertContentToEncode, getDecodeUriContent } from '../words/text';
import type { Discussed } from './comment';
import type { Person } from './draft';

/** What a composer hands over. */
export interface CommentPayload {
  readonly content: string;
  readonly mention_ids: readonly Id[];
  readonly files: readonly Attachment[];
}

export async function addComment(
  { source, id = '' }: Discussed,
  { content, mention_ids, files }: CommentPayload,
) {
  const form = new Form([
    ['source', source],
    ['object_id', id],
    ...(content ? [['content', convertContentToEncode(content)] as const] : []),
    ...mention_ids.map(one => ['mention_ids[]', one] as const),
  ]);
  const { data } = await postRequest('comment/add', await addFiles(form, files, { list: 'files[]' }));
  // Nobody knows whether it was stored, so that it has to stay where it was typed.
  if (!data) throw new Error('No comment in the reply');
  return data;
}

/** As comments are shown: whoever typed "%20" reads a space. */
const read = (text?: string | null) => getDecodeUriContent(text ?? '').trim();

/** Whether the latest comments include this one of the user's. */
export async function hasComment({ source, id }: Discussed, { content, files }: CommentPayload) {
  const { data } = await getRequest('comment/list', { object_id: id, source }, { quiet: true });
  const author = selectors.getUserOrganization(getStore().getState())?.name;
  return readKnownPage(data).items.some(
    ({ user_obj, content: written, file_uploads }) =>
      user_obj?.name === author &&
      read(written) === read(content) &&
      (file_uploads?.length ?? 0) === files.length,
  );
}

function askForPeople({ source, id, bundle_id }: Discussed, keyword: string) {
  if (source === 'information') return getRequest('employee/list', { 'filter[name]': keyword, shop_id: '' });
  if (source === 'task') return bundle_id && getRequest('task-bundle/list-user', { bundle_id, keyword });
  return id && getRequest('request/list-user', { is_all: 1, id, keyword });
}

/** The people who can be mentioned on a record and whose names contain the keyword. */
export async function findPeople(record: Discussed, keyword: string): Promise<readonly Person[]> {
  const reply = keyword && (await askForPeople(record, keyword));
  return reply ? readPage(reply.data).items.flatMap(({ id, name }) => (name ? { id, name } : [])) : [];
}
