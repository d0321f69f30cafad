import type { Call } from './route';

export const PAGE = 20;

/** The rows on the requested page of a list. */
export const pageOf = <T>(rows: readonly T[], { page = '1', is_all }: Call['query'], size = PAGE) =>
  is_all ? rows : rows.slice((Number(page) - 1) * size, Number(page) * size);

/** The same, together with the number of pages and rows. */
export const pagedList = <T>(rows: readonly T[], query: Call['query'], size = PAGE) => ({
  items: pageOf(rows, query, size),
  meta: {
    current_page: Number(query.page ?? 1),
    total_pages: Math.ceil(rows.length / size),
    total: rows.length,
  },
});
