import type { FormFile } from '@/platform/files/form';
import type { Files } from '@/services/rest/endpoints';
import type { PagedList } from '@/services/rest/restClient';
import type { Id } from '@/state';
import type { Answer, Question } from './survey/answers';

interface Partner {
  readonly id?: Id;
  readonly name: string;
  readonly created_at?: string;
  readonly status?: string;
  readonly status_color?: string;
}

export interface AskedQuestion {
  readonly title: string;
  /** The answer. */
  readonly seo_description?: string;
}

interface Offer {
  readonly id: Id;
  readonly title: string;
  /** The picture. */
  readonly uri?: string;
  readonly url?: string;
}

export interface SurveyRecord {
  readonly id: Id;
  readonly code: string;
  readonly name: string;
  readonly is_required?: number | boolean;
  /** HTML. */
  readonly content_header?: string;
  /** Thanks for the answers. */
  readonly content_footer?: string;
  readonly questions?: readonly Question[];
  readonly actions?: {
    /** Where the answers go, relative to the REST base URL. */
    readonly api_callback?: string;
    readonly method?: string;
    readonly is_go_to_store?: number | boolean;
    /** On the button that closes the survey. */
    readonly name?: string;
  };
}

export interface Browser {
  /** "timeout" if the code has expired. */
  readonly status?: string;
  readonly client_platform?: string;
  readonly client_name?: string;
  readonly client_ip?: string;
}

declare module '@/services/rest/endpoints' {
  interface Endpoints {
    'GET hoxly-app-introduction/get-referred-user-infos': { reply: PagedList<Partner> };
    'GET hoxly-app-introduction/qna-list': { reply: readonly AskedQuestion[] };
    /** The link with which the user invites others. */
    'POST hoxly-app-introduction/generate-code': { reply: string };
    'GET partner/list': { reply: PagedList<Offer> };

    /** The addresses of the pages that explain the app. */
    'GET meta/popup-demo': { query: { client_role?: string }; reply: readonly string[] };
    'GET survey/get-survey-by-code': { query: { source: string; code: string }; reply: SurveyRecord };
    /** The survey itself says where its answers go. */
    'POST survey/answer': { body: { id: Id; code: string; answers: readonly Answer[] } };

    'POST auth/login-with-qr-code': { body: { qr_code: string; type: 'verify' | 'confirm' }; reply: Browser };

    'POST employee/employee-log-v2': {
      body: {
        title: string;
        username?: string;
        user_id?: Id;
        email?: string;
        phone: string;
        message?: string;
        category: string;
        key: string;
        type: string;
        data?: FormFile;
      } & Files<'image_list[]'>;
      reply: { readonly key?: string };
    };
    'POST employee/employee-log': {
      body: {
        title: string;
        username: string;
        user_id: Id;
        message: string;
        data?: string;
      } & Files<'image_list[]'>;
    };
  }
}
