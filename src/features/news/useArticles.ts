import type { KindOf } from '@/records/stored';
import { type Pages, type Row, usePages } from '@/records/usePages';
import type { QueryOf } from '@/services/rest/endpoints';
import { useSearch } from '@/ui/lists/useSearch';

export interface Articles<T> {
  readonly pages: Pages<T>;
  readonly onSearch: (text: string) => void;
  /** There may be others. */
  readonly isNarrowed: boolean;
}

type Path = 'message/message-list' | 'news/list-news';

/** Posts or rules, page by page, with a search. */
export function useArticles<P extends Path>(
  path: P,
  kind: KindOf<Row<P>>,
  query?: QueryOf<P>,
  isFiltered = false,
): Articles<Row<P>> {
  const { text, onSearch } = useSearch();
  const searched = { ...query, keyword: text || undefined } as QueryOf<P>;
  const pages = usePages({ path, kind, query: searched, areListsIndexed: true });
  return { pages, onSearch, isNarrowed: isFiltered || text !== '' };
}
