/*
 * Checks that fillPage puts answers and signatures in their places, and that cleanTable keeps the
 * content of a table but not its other markup. The helpers build a task with a single approval
 * step and two approvers, one without a signature picture and one with; the tests vary the answers
 * and who has approved.
 */
import type { Task, TaskFormField } from '../props';
import { cleanTable } from './cleanTable';
import { fillPage } from './fillPage';

const an = { id: 1, name: 'An' };
const binh = { id: 2, name: 'Bình', signature_image: 'https://hoxly.example/binh.png?a=1&b=2' };
const field = (id: string, key: string, more: Partial<TaskFormField> = {}) => ({
  id,
  key,
  name: id,
  ...more,
});
/**
 * Grades count from 1 and steps from 0, so grade 1 belongs to step 0, the one that approvedBy
 * fills in.
 */
const signature = field('boss', 'signature', { grade: 1 });

const fill = (html_content: string, forms: readonly TaskFormField[], more: Partial<Task> = {}) =>
  fillPage({ id: 1, created_user_obj: an, form_info: { html_content, forms }, ...more });

/**
 * Called without ids, it gives a history in which nobody has approved. That leaves the place
 * blank, whereas a task with no history shows dots.
 */
const approvedBy = (...ids: readonly number[]): Partial<Task> => ({
  approval_process: { process: [{ approvers: [an, binh] }] },
  approval_process_history: {
    confirm_info_by_steps: {
      0: Object.fromEntries(ids.map(id => [id, { status: 1, confirmed_at: '2026-12-31 08:00:00' }])),
    },
  },
});
const signed = {
  an: '<i>An signed</i>',
  binh: '<img class="signature" src="https://hoxly.example/binh.png?a=1&#38;b=2" alt="Bình signed">',
};

test('a page shows each answer wherever it is named, and the signatures of those who have approved', () => {
  const page = '[[reason]], [[reason]]: [[CHU_KY_NGUOI_TAO]] | [[boss]] | [[unknown]]';
  const forms = [
    field('reason', 'single_text', { content: 'Hết $& bàn' }),
    field('CHU_KY_NGUOI_TAO', 'signature'),
    signature,
  ];
  // The `$&` has to come out as typed, apart from the escaped ampersand. It would turn into the
  // matched place if the answer were passed to replace as a string and not returned from a
  // function.
  const start = `Hết $&#38; bàn, Hết $&#38; bàn: ${signed.an} | `;
  expect(fill(page, forms)).toBe(`${start}....... | [[unknown]]`);
  expect(fill(page, forms, approvedBy())).toBe(`${start} | [[unknown]]`);
  expect(fill(page, forms, approvedBy(2))).toBe(`${start} ${signed.binh} | [[unknown]]`);
  expect(fill(page, forms, approvedBy(1, 2))).toBe(`${start} ${signed.an}, ${signed.binh} | [[unknown]]`);
});

test.each([
  ['names the place of a signature', field('a', 'single_text', { content: '[[boss]]' }), '[[boss]]'],
  [
    'brings a picture of one',
    field('a', 'paragraph_text', { content: '<img class="signature">' }),
    '&#60;img class=&#34;signature&#34;&#62;',
  ],
  [
    'hides one in a table',
    field('a', 'table', {
      content:
        '<style>td{position:fixed}</style><table><tr><td style="x" colspan="2" onclick="y">1<img class="signature" src="z"><</td></tr></table><i>Bình signed</i>',
    }),
    '<table><tr><td colspan="2">1&lt;</td></tr></table>',
  ],
])('an answer that %s gets none', (_, answer, shown) => {
  // The second approver has approved, so there is a real signature that the answer would get if
  // its text were filled in again.
  expect(fill('[[a]]', [answer, signature], approvedBy(2))).toBe(shown);
});

test('no other answer stands where a signature belongs', () => {
  // It shares its name with the signature and comes later in the list, where it would win in a
  // Map. It loses because fillPage puts signatures last.
  const forged = field('boss', 'single_text', { content: 'Bình signed' });
  expect(fill('[[boss]]', [signature, forged], approvedBy(1))).toBe(` ${signed.an}`);
});

test('a table keeps its rows, its lines and its headings', () => {
  const table =
    '<figure class="table"><table><tbody><tr><th width="50"></th><th>Món</th></tr><tr><td>1</td><td>Phở<br/>&amp; bún</td></tr></tbody></table></figure>';
  // The figure and tbody are gone, while the quoted width, the line break and the escaped
  // ampersand remain.
  expect(cleanTable(table)).toBe(
    '<table><tr><th width="50"></th><th>Món</th></tr><tr><td>1</td><td>Phở<br>&amp; bún</td></tr></table>',
  );
});

test('no answer can keep the app busy for long', () => {
  const begin = performance.now();
  for (const mark of ['<', '<br', '<tr', '<td', '<!--', '<style'])
    cleanTable(`<tr><td>${mark.repeat(100_000)}`);
  // The limit covers all six marks together. Searching to the end of the text from each of 100,000
  // unclosed marks would take time that grows with the square of their number.
  expect(performance.now() - begin).toBeLessThan(1000);
});
