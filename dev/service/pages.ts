import type { Call } from './route';

const PAGE = 20;

/** What a list shows of all its rows. */
export const pageOf = <T>(rows: readonly T[], { page = '1', is_all }: Call['query']) =>
  is_all ? rows : rows.slice((Number(page) - 1) * PAGE, Number(page) * PAGE);

/** The same with what is known of the other pages. */
export const pagedList = <T>(rows: readonly T[], query: Call['query']) => ({
  items: pageOf(rows, query),
  meta: {
    current_page: Number(query.page ?? 1),
    total_pages: Math.ceil(rows.length / PAGE),
    total: rows.length,
  },
});
