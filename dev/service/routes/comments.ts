import { contentOf } from '../body';
import { discussionsOf } from '../company/discussion';
import { personOf } from '../company/members';
import { findPost } from '../company/posts';
import { DAY_TIME, serverTime } from '../company/serverTime';
import { storeFiles, uploadsOf } from '../company/uploads';
import { pagedList } from '../pages';
import { failure, Refusal } from '../reply';
import { findRequest } from '../requests/requests';
import type { Area, MemberCall } from '../route';
import { quote } from '../speech';
import { findTask } from '../tasks/tasks';

/** What nobody can open any more, nobody discusses. */
const finders: Readonly<Record<string, (call: MemberCall, id: unknown) => unknown>> = {
  task: findTask,
  request: findRequest,
  information: findPost,
};

function discussionOf({ company }: MemberCall, source: unknown, id: unknown) {
  const all = discussionsOf(company);
  const key = `${source}/${id}`;
  const known = all.get(key) ?? [];
  all.set(key, known);
  return known;
}

export const { routes, foreignRoutes }: Area = {
  routes: {
    'GET comment/list': call =>
      pagedList(discussionOf(call, call.query.source, call.query.object_id), call.query),

    'POST comment/add': call => {
      const { company, member, body, fields } = call;
      const ids = fields.filter(([name]) => name === 'mention_ids[]').map(([, id]) => id);
      const file_uploads = storeFiles(call, 'files[]');
      if (!body.content && !file_uploads.length) throw new Refusal(1, 'Bình luận chưa có nội dung.');
      finders[String(body.source)]?.(call, body.object_id);
      const discussion = discussionOf(call, body.source, body.object_id);
      const comment = {
        id: Date.now() + discussion.length,
        type: 'comment',
        content: body.content ? quote(JSON.parse(decodeURIComponent(String(body.content)))) : '',
        mention_users: ids.map(id => personOf(company.members, Number(id))),
        user_obj: personOf(company.members, member.user_id),
        created_at: serverTime().format(DAY_TIME),
        file_uploads,
      };
      discussion.unshift(comment);
      return comment;
    },
  },
  foreignRoutes: {
    'GET /api/files/:id': ({ company, id }) => {
      const file = uploadsOf(company)[Number(id) - 1];
      if (!file) return failure(404);
      return { status: 200, headers: { 'Content-Type': file.type }, body: contentOf(file) };
    },
  },
};
