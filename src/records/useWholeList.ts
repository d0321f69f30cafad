import { useEffect, useEffectEvent } from 'react';
import type { Path } from '@/services/rest/endpoints';
import { type Row, type Source, usePages } from './usePages';

/** For a list within a page, which loads its further pages without waiting for anybody to scroll. */
export function useWholeList<P extends Path, T = Row<P>>(source: Source<P, T>) {
  const pages = usePages(source);
  const loadMore = useEffectEvent(pages.more);
  useEffect(() => loadMore(), [pages.loading]);
  return pages;
}
