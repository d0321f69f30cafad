import type { AppAction } from './actions';
import { slice, triple } from './family';
import type { Id } from './records';
import type { RootState } from './rootReducer';
import { findRow, withoutRow, withRow } from './rows';

export interface Announcement {
  readonly id: Id;
  readonly cat_id: Id;
  readonly cat_name?: string;
  readonly message: string;
  readonly is_pin: 0 | 1;
  readonly created_at?: string;
  readonly created_user?: { readonly id?: Id; readonly name?: string };
}

/** A category, with the fields that the form's picker needs. */
interface AnnouncementCategory {
  readonly id: Id;
  readonly name: string;
  readonly key: Id;
  readonly value: Id;
  readonly label: string;
}

interface AnnouncementForm {
  /** Missing for a new announcement. */
  readonly id?: Id;
  readonly cat_id: Id;
  readonly message: string;
  readonly is_pin: 0 | 1;
  readonly room_id: Id;
  readonly room_name: string;
  readonly announcementIndexInList?: number;
}

/** The row that a request changes, and its index when the request was sent. */
interface Place {
  readonly id?: Id;
  readonly index?: number;
}

export const announcementActions = {
  ...triple<{ readonly page: number }, { readonly page: number; readonly data: readonly Announcement[] }>()(
    'fetchAnnouncementList',
    'FETCH_ANNOUNCEMENT_LIST',
  ),
  ...triple<void, { readonly data: readonly AnnouncementCategory[] }>()(
    'fetchAnnouncementCategoryList',
    'FETCH_ANNOUNCEMENT_CATEGORY_LIST',
  ),
  ...triple<AnnouncementForm, Place & { readonly data: Announcement }>()(
    'sendAnnouncementForm',
    'SEND_ANNOUNCEMENT_FORM',
  ),
  ...triple<{ readonly id: Id; readonly announcementIndexInList: number }, Place>()(
    'deleteAnnouncement',
    'DELETE_ANNOUNCEMENT',
  ),
};

interface AnnouncementState {
  readonly announcementListLoading: boolean;
  readonly announcementList: readonly Announcement[] | null;
  readonly announcementCategories: readonly AnnouncementCategory[] | null;
  readonly runOutOfAnnouncement: boolean;
}

const initial: AnnouncementState = {
  announcementListLoading: false,
  announcementList: null,
  announcementCategories: null,
  runOutOfAnnouncement: false,
};

export const announcement_form = slice<AppAction>()(initial, {
  FETCH_ANNOUNCEMENT_LIST_REQUEST: state => ({
    ...state,
    announcementListLoading: true,
    runOutOfAnnouncement: false,
  }),
  FETCH_ANNOUNCEMENT_LIST_SUCCESS: (state, { result: { page, data } }) => ({
    ...state,
    announcementList: page > 1 ? [...(state.announcementList ?? []), ...data] : data,
    announcementListLoading: false,
    runOutOfAnnouncement: data.length === 0,
  }),
  FETCH_ANNOUNCEMENT_LIST_FAILED: state => ({ ...state, announcementListLoading: false }),
  FETCH_ANNOUNCEMENT_CATEGORY_LIST_SUCCESS: (state, { result }) => ({
    ...state,
    announcementCategories: result.data,
  }),
  SEND_ANNOUNCEMENT_FORM_SUCCESS: (state, { result: { id, index, data } }) => {
    const list = state.announcementList ?? [];
    return { ...state, announcementList: withRow(list, findRow(list, id, index), data) };
  },
  DELETE_ANNOUNCEMENT_SUCCESS: (state, { result: { id, index } }) => {
    const list = state.announcementList ?? [];
    return { ...state, announcementList: withoutRow(list, findRow(list, id, index)) };
  },
  LOGOUT_SUCCESS: () => initial,
});

export const announcementSelectors = {
  getAnnouncementList: (state: RootState) => state.announcement_form.announcementList,
  getAnnouncementCategories: (state: RootState) => state.announcement_form.announcementCategories,
  getAnnouncementListLoading: (state: RootState) => state.announcement_form.announcementListLoading,
  getRunOutOfAnnouncement: (state: RootState) => state.announcement_form.runOutOfAnnouncement,
};
