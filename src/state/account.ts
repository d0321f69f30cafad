import type { AppAction } from './actions';
import type { AlertRequest } from './alert';
import { action, slice, triple } from './family';
import type { Id } from './records';
import type { RootState } from './rootReducer';

interface Attachment {
  readonly id?: Id;
  readonly url: string;
  readonly name: string;
  /** Copies of `url` and `name`, under the names that file pickers use. */
  readonly path?: string;
  readonly filename?: string;
}

export interface CompanyRule {
  readonly id: Id;
  readonly title: string;
  readonly summary?: string;
  /** HTML. */
  readonly description?: string;
  readonly thumbnail?: string;
  readonly status?: number;
  readonly created_at?: string;
  readonly created_user_obj?: { readonly id?: Id; readonly name?: string };
  readonly files?: readonly Attachment[];
}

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
  ...triple<Id, CompanyRule | undefined>()('fetchDataRuleDetail', 'FETCH_DATA_RULE_DETAIL'),
  ...triple<void, readonly HelpSection[]>()('fetchDataListFAQ', 'FETCH_DATA_LIST_FAQ'),
  ...triple<Id, HelpDetail>()('fetchDataFAQDetail', 'FETCH_DATA_FAQ_DETAIL'),
  setSecutityCenterComponentId: action('SET_SECURITY_CENTER_COMPONENT_ID', (payload: string) => ({
    payload,
  })),
};

interface AccountState {
  readonly ruleDetail?: CompanyRule;
  readonly listFAQ?: readonly HelpSection[];
  readonly FAQDetail?: HelpDetail;
  readonly SECURITY_CENTER_COMPONENT_ID?: string;
  readonly preparedLogin?: unknown;
  readonly demoHelpUri?: string;
}

const initial: AccountState = {};

const withPaths = (rule: CompanyRule): CompanyRule => ({
  ...rule,
  files: rule.files?.map(file => ({ ...file, path: file.url, filename: file.name })),
});

export const account = slice<AppAction>()(initial, {
  FETCH_DATA_RULE_DETAIL_SUCCESS: (state, { result }) => ({
    ...state,
    ruleDetail: result && withPaths(result),
  }),
  FETCH_DATA_LIST_FAQ_SUCCESS: (state, { result }) => ({ ...state, listFAQ: result }),
  FETCH_DATA_FAQ_DETAIL_SUCCESS: (state, { result }) => ({ ...state, FAQDetail: result }),
  SET_SECURITY_CENTER_COMPONENT_ID: (state, { payload }) => ({
    ...state,
    SECURITY_CENTER_COMPONENT_ID: payload,
  }),
  LOGOUT_SUCCESS: () => initial,
});

export const accountSelectors = {
  getListRuleDetail: (state: RootState) => state.account.ruleDetail,
  getListFAQ: (state: RootState) => state.account.listFAQ,
  getFAQDetail: (state: RootState) => state.account.FAQDetail,
  getSecurityCenterComponentId: (state: RootState) => state.account.SECURITY_CENTER_COMPONENT_ID,
  getPreparedLogin: (state: RootState) => state.account.preparedLogin,
  getDemoHelpUri: (state: RootState) => state.account.demoHelpUri,
};
