import type { NotificationItem } from '@/state';

/** Most texts begin with the name of whoever caused them, which stands above the text already. */
export function readTitle({ title = '', created_user_obj }: NotificationItem) {
  const name = created_user_obj?.name ?? '';
  if (!title.startsWith(name)) return title;
  const rest = title.slice(name.length).replace(/^\s/, '');
  const [first = ''] = rest;
  return first.toUpperCase() + rest.slice(first.length);
}
