/*
 * Lists, counts, marks and deletes notifications. own makes a new array of the same objects, so
 * setting is_read on them changes what the company stores. withRequest, by contrast, fills in a
 * missing request id on a copy as the list goes out, so the link is worked out anew at each call.
 */
import type { Notification } from '../company/notifications';
import { pagedList } from '../pages';
import { listed } from '../query';
import { HttpError } from '../reply';
import { canSee, requestsOf, type StoredRequest } from '../requests/requests';
import type { MemberCall, Routes } from '../route';

const PATH = '/notification/api/v1/notifications';
const PAGE = 10;

const own = ({ company, member }: MemberCall) =>
  company.notifications.filter(({ member_id }) => member_id === member.id);

/** Those from the start name only the type of their request: the newest one is meant that this person may see. */
function withRequest(call: MemberCall, item: Notification): Notification {
  const { activity, data = {} } = item.data;
  const { id, type, status } = data as Partial<StoredRequest>;
  // Without a status in the notification, the request's own is compared with itself, so any status
  // fits.
  const isMeant = (one: StoredRequest) =>
    one.type === type && (status ?? one.status) === one.status && canSee(call, one);
  // A notification that already has an id keeps it. find stops at the first match, so getting the
  // newest depends on the order of requestsOf.
  const request = type && !id && requestsOf(call.company).find(isMeant);
  return request ? { ...item, data: { activity, data: { ...data, id: request.id } } } : item;
}

export const routes: Routes = {
  [`GET ${PATH}/unread-count`]: call => ({ unread_count: own(call).filter(item => !item.is_read).length }),

  [`GET ${PATH}`]: call => {
    const { source } = call.query;
    const types = listed(call.query, 'type');
    // A missing source or an empty list of types sets no limit.
    const found = own(call).filter(
      item =>
        (!source || item.source === source) &&
        (!types.length || types.includes(String((item.data.data as { type?: string })?.type))),
    );
    const { items, meta } = pagedList(found, call.query, PAGE);
    // Requests are looked up for the items of this page only, after paging.
    return { items: items.map(item => withRequest(call, item)), meta };
  },

  [`PUT ${PATH}`]: call => {
    // The value comes from the body, so sending 0 makes everything unread again.
    for (const item of own(call)) item.is_read = Number(call.body.is_read);
  },

  [`PUT ${PATH}/:id`]: call => {
    for (const item of own(call)) if (`${item.id}` === call.id) item.is_read = Number(call.body.is_read);
  },

  [`DELETE ${PATH}/:id`]: ({ company, id }) => {
    const at = company.notifications.findIndex(item => `${item.id}` === id);
    // Without this check, splice would take -1 as the last place and remove another notification.
    if (at < 0) throw new HttpError(404);
    company.notifications.splice(at, 1);
  },
};
