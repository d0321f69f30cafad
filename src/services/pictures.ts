import type { Id } from '@/state';
import { EnvironmentConfig } from './environment';

export interface Pictured {
  /** Of a conversation. */
  readonly rid?: Id;
  readonly user_id?: Id;
  readonly _id?: Id;
  readonly id?: Id;
}

/** The version changes with the picture, so that it is fetched anew. */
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
