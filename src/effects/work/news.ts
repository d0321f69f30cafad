/*
 * Loads the help articles by category, or a single one by its id. Each category becomes a section,
 * with its name as the title and its articles as the data.
 */
import { getRequest } from '@/services/rest/restClient';
import { actions, type Id } from '@/state';
import type { HelpArticle, HelpDetail } from '@/state/account';
import { answer } from '../answer';

/** The service sends these groups as a list, or as an object keyed by category. */
interface HelpGroup {
  readonly cat: { readonly name: string };
  readonly news: readonly HelpArticle[];
}

/**
 * `Object.values` returns the groups of a list and of a keyed object alike.
 */
export const loadHelp = answer(
  () => getRequest<Readonly<Record<string, HelpGroup>>>('news/hoxly-faq'),
  groups =>
    actions.fetchDataListFAQSuccess(
      Object.values(groups).map(({ cat, news }) => ({ title: cat.name, data: news })),
    ),
  actions.fetchDataListFAQFailed,
);

export const loadHelpArticle = answer(
  (id: Id) => getRequest<HelpDetail>('news/hoxly-faq-detail', { id }),
  actions.fetchDataFAQDetailSuccess,
  actions.fetchDataFAQDetailFailed,
);
