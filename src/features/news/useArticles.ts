import type { Id } from '@/state';
import { type Query, usePages } from '@/ui/lists/usePages';
import { useSearch } from '@/ui/lists/useSearch';

/** Posts or rules, page by page, with a search. */
export function useArticles<T extends { readonly id: Id }>(path: string, query?: Query) {
  const { text, onSearch } = useSearch();
  const pages = usePages<T>({ path, query: { ...query, keyword: text || undefined }, areListsIndexed: true });
  return { pages, onSearch, isSearch: text !== '' };
}
export type Articles<T extends { readonly id: Id }> = ReturnType<typeof useArticles<T>>;
