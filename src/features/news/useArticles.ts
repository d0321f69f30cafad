import type { QueryOf } from '@/services/rest/endpoints';
import { type Pages, type Row, usePages } from '@/ui/lists/usePages';
import { useSearch } from '@/ui/lists/useSearch';
import type { KindOf } from '@/ui/stored';

export interface Articles<T> {
  readonly pages: Pages<T>;
  readonly onSearch: (text: string) => void;
  readonly isSearch: boolean;
}

type Path = 'message/message-list' | 'news/list-news';

/** Posts or rules, page by page, with a search. */
export function useArticles<P extends Path>(
  path: P,
  kind: KindOf<Row<P>>,
  query?: QueryOf<P>,
): Articles<Row<P>> {
  const { text, onSearch } = useSearch();
  const searched = { ...query, keyword: text || undefined } as QueryOf<P>;
  const pages = usePages({ path, kind, query: searched, areListsIndexed: true });
  return { pages, onSearch, isSearch: text !== '' };
}
