import type { StoredFile } from '@/services/files/attachment';
import type { Id, Unit } from '@/state';

export interface CompanyRule {
  readonly id: Id;
  readonly title: string;
  readonly summary?: string;
  /** HTML, percent-encoded. */
  readonly description?: string;
  readonly thumbnail?: string;
  /** 0 hides it from others. */
  readonly status?: number | string;
  readonly created_at?: string;
  /** The author, as lists call it. */
  readonly created_user?: { readonly id?: Id; readonly name?: string };
  /** The author, as the record itself calls it. */
  readonly created_user_obj?: { readonly id?: Id; readonly name?: string };
  readonly files?: readonly StoredFile[];
}

interface RuleDetailProps {
  readonly id: Id;
}

interface RuleFormProps {
  readonly data?: CompanyRule;
}

/** 1 for yes, sometimes as text. */
type Mark = number | string;

/** A company news post or, in a chat room, a short announcement. */
export interface Information {
  readonly id: Id;
  readonly title?: string;
  /** HTML. */
  readonly message?: string;
  readonly category?: Unit;
  readonly cat_id?: Id;
  readonly cat_name?: string;
  readonly is_pin?: Mark;
  /** Whether readers are asked to confirm that they have seen it. */
  readonly required_read?: Mark;
  /** Whether the user has done so. */
  readonly is_confirm?: Mark;
  readonly files?: readonly StoredFile[];
  readonly regions?: readonly Unit[];
  readonly branches?: readonly Unit[];
  readonly departments?: readonly Unit[];
  readonly employees?: readonly Unit[];
  readonly created_at?: string;
  readonly created_user?: { readonly id?: Id; readonly name?: string };
}

interface InformationDetailProps {
  readonly data: Pick<Information, 'id'>;
}

export interface InformationFormProps {
  readonly data?: Information;
}

interface ConfirmedEmployeesProps {
  readonly info_id: Id;
}

/** A chat room. Its announcements are changed by those who lead what it belongs to. */
export interface AnnouncementRoom {
  readonly rid: string;
  readonly name: string;
  readonly room_role?: { readonly role: string };
}

interface AnnouncementsProps {
  readonly room: AnnouncementRoom;
}

interface AnnouncementFormProps {
  readonly announcement?: Information;
  readonly viewOnly?: boolean;
  readonly room: AnnouncementRoom;
}

/** An article about the app itself. */
export interface HelpArticle {
  readonly id: Id;
  readonly title: string;
  /** HTML. */
  readonly description?: string;
}

interface ArticleProps {
  readonly data: Pick<HelpArticle, 'id'>;
  /** That of the list from which it was opened. */
  readonly title?: string;
}

interface PageProps {
  readonly url: string;
}

declare module '@/records/stored' {
  interface Records {
    post: Information;
    rule: CompanyRule;
  }
}

declare module '@/services/navigation' {
  interface ScreenProps {
    TAB_NOTIFICATIONS: object;
    SETTING_NOTIFICATION: object;
    LIST_RULES: object;
    RULE_DETAIL: RuleDetailProps;
    ADD_RULE: RuleFormProps;
    LIST_INFORMATIONS: object;
    INFORMATION_DETAIL: InformationDetailProps;
    ADD_INFORMATION: InformationFormProps;
    CREATE_CATEGORY_MODAL: object;
    CONFIRMED_EMPLOYEES: ConfirmedEmployeesProps;
    ANNOUNCEMENT_LIST: AnnouncementsProps;
    ANNOUNCEMENT_FORM: AnnouncementFormProps;
    FAQ: object;
    FAQ_DETAIL: ArticleProps;
    USER_GUIDE_SCREEN: object;
    WEBVIEW_SCREEN: PageProps;
    ABOUT_HOXLY_SCREEN: object;
  }
}
