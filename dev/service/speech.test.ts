/*
 * Checks the translation of what the service says in two ways. One test starts the service and
 * makes the same calls in English and Vietnamese, comparing labels, errors and stored names. The
 * other reads the source code of the service, collects its Vietnamese texts with the TypeScript
 * parser and looks each one up with `toEnglish`, so a text without English fails even if no call
 * ever returns it.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';
import { tokensOf } from '../../tests/control';
import { type Service, startService } from '.';
import { toEnglish } from './speech';

/**
 * Filled in before the tests, since starting is asynchronous. `call` reads its address when a test
 * runs.
 */
let service: Service;
beforeAll(async () => {
  service = await startService({ speaksEnglish: true });
});
afterAll(() => service.stop());

async function call(lang: string, path: string, body?: object) {
  const { api_token } = tokensOf('manager');
  // Without a body this is a GET, and `JSON.stringify(undefined)` is undefined too, which matters
  // because `fetch` rejects a GET that has a body.
  const reply = await fetch(`${service.url}/api/v4/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { lang, authorization: `Bearer ${api_token}` },
    body: JSON.stringify(body),
  });
  return reply.json();
}

test('the service speaks the language of the app, and leaves alone what people wrote', async () => {
  // The service says this too.
  const name = 'Đi muộn';
  // Written once, before the loop, so that both languages read the same two records.
  await call('en', 'department/create', { name });
  await call('en', 'comment/add', {
    source: 'task',
    object_id: 6013,
    content: encodeURIComponent(JSON.stringify(name)),
  });
  for (const [lang, label, error] of [
    ['en', 'Time off', 'Please enter a name.'],
    ['vi', 'Nghỉ phép', 'Vui lòng nhập tên.'],
  ] as const) {
    const { data } = await call(lang, 'request/list-request-types');
    expect(data.items[0]).toMatchObject({ value: 'onleave', label });
    // The empty name is refused, so this adds no department to the list that is read next.
    expect((await call(lang, 'department/create', { name: '' })).message).toBe(error);
    expect((await call(lang, 'department/list')).data).toContainEqual(expect.objectContaining({ name }));
    const comments = await call(lang, 'comment/list?source=task&object_id=6013');
    expect(comments.data.items).toMatchObject([{ content: name }]);
  }
});

/** Files of names, and of what people wrote. */
const written = [
  'company/clockRecords.ts',
  'company/discussion.ts',
  'company/members.ts',
  'company/posts.ts',
  'company/profiles.ts',
  'company/projects.ts',
  'company/rules.ts',
  'company/shifts.ts',
  'company/shops.ts',
  'company/workDays.ts',
  'requests/samples.ts',
  'routes/appointments.ts',
  'routes/companyCalendar.ts',
  'routes/invitations.ts',
  'routes/places.ts',
  'tasks/forms.ts',
  'tasks/start.ts',
];
/** Those in all other files. */
const names = [
  'Chợ Bến Thành',
  'Công ty Tài chính Hoa Sen Việt Nam',
  'Ngân hàng Á Châu',
  'Ngân hàng Đông Đô',
  'Ngân hàng Phương Nam',
  'Nguyễn Minh An',
  'Nhà hàng',
  'Quỹ Bình Minh',
  'Siêu thị',
  'Sông Hồng',
  'Tiệm bánh',
  'Trường Sơn',
  'Vùng 1',
  '… số …',
];

/**
 * Runs from U+00C0 to U+1EF9. A text with no accented letter, such as "Kho", is therefore not
 * looked at, and the ellipsis alone doesn't count.
 */
const VIETNAMESE = /[À-ỹ]/;

/** Each text in a file, with an ellipsis for what the code fills in. */
function textsIn(file: string) {
  // `Tuần ${at + 1}` is kept as "Tuần …", the form that the keys of `words` have, so `toEnglish`
  // finds it by an exact match.
  const texts: string[] = [];
  function read(node: ts.Node) {
    if (ts.isStringLiteralLike(node)) texts.push(node.text);
    else if (ts.isTemplateExpression(node))
      texts.push(
        [node.head, ...node.templateSpans.map(({ literal }) => literal)].map(({ text }) => text).join('…'),
      );
    // Also enters the expressions inside a template, so a literal in there is checked as a text of
    // its own.
    ts.forEachChild(node, read);
  }
  read(ts.createSourceFile(file, readFileSync(join(__dirname, file), 'utf8'), ts.ScriptTarget.Latest));
  return texts.filter(text => VIETNAMESE.test(text));
}

test('all that the service says has English', () => {
  // The dictionary itself and the tests are left out.
  const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
    .filter(file => file.endsWith('.ts') && !/^words|\.test\./.test(file))
    .filter(file => !written.includes(file));
  // Some texts begin with the name of somebody, which the code puts there.
  const isKnown = (text: string) => names.includes(text) || toEnglish(text) || toEnglish(`An ${text}`);
  const missing = files.flatMap(file => textsIn(file).filter(text => !isKnown(text)));
  // Say it in English in `words`. If it is a name, or what somebody wrote, add it above.
  expect(missing).toEqual([]);
});
