import type { Id } from '@/state';
import { EnvironmentConfig } from '../rest/environment';

export interface Pictured {
  /** The id of a conversation, which has a picture of its own. */
  readonly rid?: Id;
  readonly user_id?: Id;
  readonly _id?: Id;
  readonly id?: Id;
}

/** Each new picture has a new version. It is a part of the address, so that no cache returns the old one. */
export function getAvatarUrl(record?: Pictured, version: Id = '') {
  if (!record) return '';
  const { CHAT_URL, STATIC_DOMAIN } = EnvironmentConfig;
  const query = (name: string) => (version ? `?${name}=${version}` : '');
  if (record.rid) return `${CHAT_URL}/room-avatar/${encodeURIComponent(record.rid)}${query('ts')}`;
  const user = record.user_id || record._id || record.id;
  return user
    ? `${STATIC_DOMAIN}api/upload/user-avatar/${encodeURIComponent(user)}/${query('v')}`
    : undefined;
}
