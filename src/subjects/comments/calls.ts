import { Form } from '@/platform/files/form';
import { createOnce } from '@/records/createOnce';
import { isSame } from '@/records/isSame';
import { type Attachment, getFileName } from '@/services/files/attachment';
import { addFiles } from '@/services/files/fileParts';
import { getRequest, readPage } from '@/services/rest/restClient';
import { isSelf } from '@/services/session/isSelf';
import { convertContentToEncode, isSameText, readEncoded } from '@/services/words/text';
import type { Id } from '@/state';
import { type Comment, type Discussed, quote } from './comment';
import type { Person } from './draft';

/** What a composer hands over. */
export interface CommentPayload {
  readonly content: string;
  readonly mention_ids: readonly Id[];
  readonly files: readonly Attachment[];
}

export const isOwn = ({ user_obj }: Comment) =>
  isSelf({ id: user_obj?.id ?? user_obj?.user_id ?? user_obj?._id });

/** The same person may write from another phone. */
const isSent = (comment: Comment, content: string, files: readonly Attachment[]) =>
  isOwn(comment) &&
  isSameText(readEncoded(comment.content ?? ''), readEncoded(content)) &&
  isSame((comment.file_uploads ?? []).map(getFileName), files.map(getFileName));

/** `shown` are the comments that the page has by now, if it has any. */
export async function addComment(
  { source, id = '' }: Discussed,
  { content, mention_ids, files }: CommentPayload,
  shown?: readonly Comment[],
) {
  const form = new Form([
    ['source', source],
    ['object_id', id],
    ...(content ? [['content', convertContentToEncode(content)] as const] : []),
    ...mention_ids.map(one => ['mention_ids[]', one] as const),
  ]);
  const { data } = await createOnce('comment/add', await addFiles(form, files, { list: 'files[]' }), {
    path: 'comment/list',
    query: { object_id: id, source },
    shown,
    isSent: comment => isSent(comment, content, files),
    nameOf: quote,
  });
  // Nobody knows whether it was stored, so that it has to stay where it was typed.
  if (!data) throw new Error('No comment in the reply');
  return data;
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
