/*
 * Loads, sends and deletes announcements through the service, and reports each outcome to the
 * store as an action. The loads and the deletion hand a request and its resulting actions to
 * `answer`. Sending is a generator of its own, which turns demo accounts away first and leaves the
 * form last.
 */
import { put, select } from 'typed-redux-saga';
import { back } from '@/services/navigation';
import { getRequest, postRequest } from '@/services/rest/restClient';
import { isDemoAccount, showDemoAccountAlert } from '@/services/session/roles';
import { actions, type Id, selectors, type Taken } from '@/state';
import type { Announcement } from '@/state/announcements';
import { answer, behindSpinner, callService, told } from '../answer';

/**
 * A reply without data counts as an empty page.
 */
export const loadAnnouncements = answer(
  ({ page }: { readonly page: number }) =>
    getRequest<readonly Announcement[] | undefined>('message/message-list', {
      page,
    }),
  (data, { page }) => actions.fetchAnnouncementListSuccess({ data: data ?? [], page }),
  actions.fetchAnnouncementListFailed,
);

export const loadCategories = answer(
  () => getRequest<readonly { readonly id: Id; readonly name: string }[]>('message/category-list'),
  categories =>
    actions.fetchAnnouncementCategoryListSuccess({
      data: categories.map(one => ({ ...one, key: one.id, value: one.id, label: one.name })),
    }),
  actions.fetchAnnouncementCategoryListFailed,
);

export function* sendAnnouncement({ payload }: Taken<'SEND_ANNOUNCEMENT_FORM_REQUEST'>) {
  if (isDemoAccount(yield* select(selectors.getUserOrganization))) return showDemoAccountAlert();
  // The index only serves the store, so it is kept out of the body. An id decides the path: with
  // id 900 this is an update, without one a new announcement.
  const { announcementIndexInList: index, ...body } = payload;
  const path = body.id ? 'message/message-update' : 'message/message-add';
  const reply = yield* behindSpinner(
    callService(
      () => postRequest<Announcement>(path, body),
      told(actions.sendAnnouncementFormFailed, Boolean(body.id)),
    ),
  );
  // Without a reply the form stays open, and what was written is kept.
  if (!reply) return;
  yield* put(actions.sendAnnouncementFormSuccess({ id: body.id, index, data: reply.data }));
  back();
}

export const deleteAnnouncement = answer(
  ({ id }: { readonly id: Id; readonly announcementIndexInList: number }) =>
    postRequest('message/message-delete', { id }),
  (_, { id, announcementIndexInList: index }) => actions.deleteAnnouncementSuccess({ id, index }),
  told(actions.deleteAnnouncementFailed, true),
);
