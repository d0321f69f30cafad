import { readFrom } from '@/records/readFrom';
import type { Information } from '../props';

/** What people have read of a post, for `checkIsSeen`. */
export function seenPost(post: Information) {
  const { id } = post;
  return {
    shown: post,
    async read() {
      const [now, stored] = await Promise.all([
        readFrom('message/detail', { id })(),
        readFrom('file/list', { object_id: id })(),
      ]);
      return now && { ...now, files: stored?.items ?? now.files };
    },
    toValues: ({ title, message, files = [] }: Information) => ({ title, message, files }),
  };
}
