import type { Files } from '@/services/rest/endpoints';
import type { PagedList } from '@/services/rest/restClient';
import type { Employee, Id, Unit } from '@/state';
import type { CompanyRule, HelpArticle, Information } from './props';

interface RuleFields extends Files<'files[]'> {
  /** Missing for a new one. */
  readonly id?: Id;
  readonly title: string;
  readonly summary: string;
  readonly description: string;
  readonly status: number;
  readonly thumbnail?: unknown;
}

interface PostFields {
  readonly title?: string;
  readonly message: string;
  readonly cat_id?: Id;
  readonly is_pin: number;
  readonly required_read?: number;
  readonly regions?: readonly Id[];
  readonly branches?: readonly Id[];
  readonly departments?: readonly Id[];
  readonly employees?: readonly Id[];
  /** Only of announcements. */
  readonly room_id?: string;
  readonly room_name?: string;
}

interface HelpGroup {
  /** Missing if its articles belong to no category. */
  readonly cat?: { readonly name?: string };
  readonly news?: readonly HelpArticle[];
}

/** A list of the groups, or an object keyed by category. */
type HelpGroups = Readonly<Record<string, HelpGroup>> | readonly HelpGroup[];

declare module '@/services/rest/endpoints' {
  interface Endpoints {
    'GET news/list-news': { query: { type: 'rule'; keyword?: string }; reply: PagedList<CompanyRule> };
    'GET news/detail': { query: { news_id: Id }; reply: CompanyRule };
    'POST news/add-news': { body: RuleFields; reply: CompanyRule };
    'POST news/update-news': { body: RuleFields; reply: CompanyRule };
    'POST news/delete-news': { body: { id: Id } };

    'GET message/message-list': {
      query: {
        keyword?: string;
        region_ids?: readonly Id[];
        branch_ids?: readonly Id[];
        department_ids?: readonly Id[];
        category_ids?: readonly Id[];
      };
      reply: PagedList<Information>;
    };
    'GET message/detail': { query: { id: Id }; reply: Information };
    'POST message/message-add': { body: PostFields; reply: Information };
    'POST message/message-update': { body: PostFields & { id?: Id }; reply: Information };
    'POST message/update-file': {
      body: { message_id: Id; 'remove_file_ids[]'?: Id } & Files<'files[]', 'filename_'>;
      reply: Pick<Information, 'files'>;
    };
    'POST message/message-delete': { body: { id: Id } };
    /** The user has seen the post. */
    'POST message/confirm': { body: { id: Id } };
    /** This list alone calls its rows `item`. */
    'GET message/list-user-confirm': {
      query: { id: Id };
      reply: { readonly item?: readonly Employee[]; readonly items?: readonly Employee[] };
    };

    'GET message/category-list': { reply: readonly Unit[] };
    'GET news/list-category': { query: { type: 'announcement' }; reply: PagedList<Unit> };
    'GET news/list-section': { query: { type: 'announcement' }; reply: { readonly items?: readonly Unit[] } };
    'POST news/add-category': { body: { name: string; section_id: Id }; reply: Unit };

    'GET news/hoxly-faq': { reply: HelpGroups };
    'GET news/hoxly-user-guide': { reply: HelpGroups };
    'GET news/hoxly-faq-detail': {
      query: { id: Id };
      reply: {
        /** Missing if it was removed. */
        readonly newsDetail?: HelpArticle;
        readonly newsRelated?: readonly HelpArticle[];
      };
    };
  }
}
