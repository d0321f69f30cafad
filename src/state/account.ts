import type { AppAction } from './actions';
import type { AlertRequest } from './alert';
import { action, slice, triple } from './family';
import type { Id } from './records';
import type { RootState } from './rootReducer';

export interface HelpArticle {
  readonly id: Id;
  readonly title: string;
  /** HTML. */
  readonly description?: string;
}

interface HelpSection {
  readonly title: string;
  readonly data: readonly HelpArticle[];
}

export interface HelpDetail {
  readonly newsDetail: HelpArticle;
  readonly newsRelated?: readonly HelpArticle[];
}

interface NewAvatar {
  readonly user_id: Id;
  readonly path: string;
  /** The picture's MIME type, such as "image/jpeg". */
  readonly type: string;
  /** Shown if the picture can't be sent, with the reason as its content. */
  readonly alertModalProps: AlertRequest;
}

export const accountActions = {
  postAvatarRequest: action('POST_AVATAR_REQUEST', (data: NewAvatar, callback?: () => void) => ({
    data,
    callback,
  })),
  ...triple<void, readonly HelpSection[]>()('fetchDataListFAQ', 'FETCH_DATA_LIST_FAQ'),
  ...triple<Id, HelpDetail>()('fetchDataFAQDetail', 'FETCH_DATA_FAQ_DETAIL'),
  setSecutityCenterComponentId: action('SET_SECURITY_CENTER_COMPONENT_ID', (payload: string) => ({
    payload,
  })),
};

interface AccountState {
  readonly listFAQ?: readonly HelpSection[];
  readonly FAQDetail?: HelpDetail;
  readonly SECURITY_CENTER_COMPONENT_ID?: string;
  readonly preparedLogin?: unknown;
}

const initial: AccountState = {};

export const account = slice<AppAction>()(initial, {
  FETCH_DATA_LIST_FAQ_SUCCESS: (state, { result }) => ({ ...state, listFAQ: result }),
  FETCH_DATA_FAQ_DETAIL_SUCCESS: (state, { result }) => ({ ...state, FAQDetail: result }),
  SET_SECURITY_CENTER_COMPONENT_ID: (state, { payload }) => ({
    ...state,
    SECURITY_CENTER_COMPONENT_ID: payload,
  }),
  LOGOUT_SUCCESS: () => initial,
});

export const accountSelectors = {
  getListFAQ: (state: RootState) => state.account.listFAQ,
  getFAQDetail: (state: RootState) => state.account.FAQDetail,
  getSecurityCenterComponentId: (state: RootState) => state.account.SECURITY_CENTER_COMPONENT_ID,
  getPreparedLogin: (state: RootState) => state.account.preparedLogin,
};
