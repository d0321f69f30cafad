import { escapeHtml } from '../escapeHtml';
import type { TaskFormField } from '../props';

/** What is typed into each column, by the column's id. */
export type Cells = Readonly<Record<string, string | undefined>>;

const groupDigits = (text: string) => text.replace(/\d+/g, run => run.replace(/\B(?=(\d{3})+$)/g, ','));

/** The rows of a table as the service stores them, numbered. */
export function writeTable({ options: columns = [] }: TaskFormField, rows: readonly Cells[]) {
  const row = (cells: readonly string[]) => `<tr>${cells.join('')}</tr>`;
  const heading = columns.map(({ title }) => `<th>${escapeHtml(title)}</th>`);
  const lines = rows.map((cells, at) => {
    const texts = columns.map(({ id, isNum }) => {
      const text = cells[`${id}`] ?? '';
      return isNum ? groupDigits(text) : text;
    });
    return row([`${at + 1}`, ...texts].map(text => `<td>${escapeHtml(text)}</td>`));
  });
  const all = [row(['<th width="50"></th>', ...heading]), ...lines].join('');
  return `<figure class="table"><table>${all}</table></figure>`;
}
