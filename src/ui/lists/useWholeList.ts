import { useEffect, useEffectEvent } from 'react';
import { type Source, usePages } from './usePages';

/** For a list within a page, which loads its further pages without waiting for anybody to scroll. */
export function useWholeList<T>(source: Source<T>) {
  const pages = usePages(source);
  const loadMore = useEffectEvent(pages.more);
  useEffect(() => loadMore(), [pages.loading]);
  return pages;
}
