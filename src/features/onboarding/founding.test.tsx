/*
 * Tests how a founder describes a company and then sets up its branches, departments, positions,
 * employees and first shift. Most tests first bring the account to a certain state by calling the
 * service directly, then start the app and work through its forms. Many of them make the service
 * refuse a call or lose a reply, and count the calls afterwards, to show that nothing is created
 * twice or left out. The others test the functions behind the wizard on plain values.
 */
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { App } from '@/app/App';
import { registerScreens } from '@/app/screens';
import { loadScreen } from '@/platform/navigation';
import { gotoRoute } from '@/services/navigation';
import { press } from '../../../tests/press';
import { useStandIn } from '../../../tests/standIn';
import { openedScreen, registerBlank, startApp } from '../../../tests/startApp';
import { findFirstPage } from './wizard/findFirstPage';
import { toOfficeShift } from './wizard/officeShift';
import { createSetup, retype } from './wizard/setup';

const service = useStandIn();
const user = userEvent.setup();
const type = async (label: string, text: string) => user.type(await screen.findByLabelText(label), text);

beforeAll(async () => {
  registerScreens();
  registerBlank('TAB_INOUT_SHIFT');
  // The screens are loaded before the first test, so that no test has to wait for them.
  const ids = ['UPDATE_COMPANY_INFO', 'MODAL_ORGANIZATION_HOXLY', 'MODAL_ADD_ITEM', 'MODAL_LIST_ITEM'];
  await Promise.all(ids.map(loadScreen));
});

/**
 * Goes straight to the service and past the app, to create what should exist before the app
 * starts.
 */
async function post(path: string, body: object, token = '') {
  const reply = await fetch(`${service.url}/api/v4/${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
    body: JSON.stringify(body),
  });
  return (await reply.json()).data;
}

/** Starts the app for the founder of a company that these calls have already been made for. */
async function start(...made: readonly (readonly [path: string, body: object])[]) {
  // The same token serves the calls below and the app, so the app finds what they created.
  const { token } = await post('auth/signup-v2', { fullname: 'Lan', email: 'lan@example.com' });
  // One at a time and in the given order, as a later call may build on what an earlier one made.
  for (const [path, body] of made) await post(path, body, token);
  render(<App store={await startApp({ api_token: token })} />);
}
/**
 * `as const` keeps these as pairs of path and body, which `start` expects, instead of loose
 * arrays.
 */
const described = ['shop/update-user-and-shop-name', { shop_name: 'Lan Coffee' }] as const;
const branch = ['branch/add', { name: 'Quận 1', address: 'Chợ Bến Thành', region_id: 30 }] as const;

/** What the field held in each such call. */
const sent = async (call: string, field = 'name') =>
  (await service.calls(call)).map(({ fields }) => Object.fromEntries(fields)[field]);

const DEPARTMENT = 'POST department/create';

test('a founder gets past the first form although the service sends no lines of business', async () => {
  // A success without any data: both lists of fields are missing, not just empty.
  await service.next('GET element/list-business-field', { body: { error_code: 0 } });
  await start();
  await press('Later');
  await waitFor(() => expect(openedScreen().name).toBe('TAB_INOUT_SHIFT'));
});

test('a department that was refused is sent again, and only that one', async () => {
  await start(described, branch);
  await screen.findByText('Now choose your departments');
  // The branch already exists, so the set-up begins at the departments and has no page to go back
  // to.
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  await service.next(DEPARTMENT, { body: { error_code: 1, message: 'Too many at once' } });
  await press('Next');
  await screen.findByText('Too many at once');
  await press('OK');
  // After a failure the page also offers a way out, so that a founder isn't stuck on it.
  expect(screen.getByRole('button', { name: 'Later' })).toBeTruthy();
  await press('Next');
  await screen.findByText('Now choose your positions');
  // Five departments are chosen and the first call is refused. Sending that one again makes six
  // calls with five different names; a repeat of the accepted ones would make more.
  const names = await sent(DEPARTMENT);
  expect(names).toHaveLength(6);
  expect(new Set(names).size).toBe(5);
});

test('departments name their branch also if the reply to it was empty', async () => {
  await start(described);
  await press('Next');
  await press('Next');
  await type('Branch name', 'Quận 1');
  await type('Address', 'Chợ Bến Thành');
  // The service reports success but gives no id for the branch, which the departments need later
  // on.
  await service.next('POST branch/add', { body: { error_code: 0 } });
  await press('Next');
  await screen.findByRole('button', { name: 'Later' });
  await press('Next');
  await screen.findByText('Now choose your departments');
  await press('Next');
  await screen.findByText('Now choose your positions');
  // The set drops repeats, so all departments must name one and the same branch. One sent without
  // a branch would add an undefined to the set.
  expect(new Set((await sent(DEPARTMENT, 'branch_ids')).flat())).toEqual(new Set([expect.any(Number)]));
});

test('who has only one branch after all gets only the one that shows', async () => {
  await start(described);
  await press('Next');
  await press('Several', 'radio');
  await press('Next');
  for (const name of ['Quận 1', 'Quận 7']) {
    await press('Add Branch');
    await type('Name', name);
    await type('Address', 'Bến Thành');
    await press('Create');
  }
  // Both branches have been typed in by now, but none has been sent: "Create" just adds them to
  // the page. Going back to "Just one" has to leave out the second.
  await press('Back');
  await press('Just one', 'radio');
  await press('Next');
  await press('Next');
  await screen.findByText('Now choose your departments');
  expect(await sent('POST branch/add')).toEqual(['Quận 1']);
});

// The coordinates belong to the old text. They stay while the new one is a variant of it, with a
// floor or house number added or a letter lost, and go once the address is cleared or replaced.
test.each([
  ['Chợ Bến Thành, lầu 3', true],
  ['Số 1 Chợ Bến Thành', true],
  ['Chợ Bến Thàn', true],
  ['', false],
  ['4', false],
])('"Chợ Bến Thành" changed to "%s" is at the same place: %s', (address, isSame) => {
  const latlng = { lat: 10.77, lng: 106.69 };
  const changed = retype({ address: 'Chợ Bến Thành', latlng }, address);
  expect(changed).toEqual({ address, latlng: isSame ? latlng : undefined });
});

test.each([
  ['the first step not done', undefined, 6],
  ['a page that was left before, as the service may have only a part of it', 4, 4],
  ['the branches, if some of them were not sent', 3, 3],
])('a set-up goes on at %s', (_, left, page) => {
  // The first three steps are done, so the employees come next, on page 6. A page that was left
  // earlier than that, such as 4 or 3, takes precedence.
  const setup_steps = ['BRANCH', 'DEPARTMENT', 'POSITION', 'EMPLOYEE', 'SHIFT'].map((name, at) => ({
    code: `ONBOARDING_CREATE_${name}`,
    is_done: at < 3 ? 1 : 0,
  }));
  expect(findFirstPage({ setup_steps }, true, left)).toBe(page);
});

test('an employee whose answer got lost is not created twice, and a namesake is created too', async () => {
  const POST = 'POST employee/create-employee';
  await start(
    described,
    branch,
    ['department/create', { name: 'IT' }],
    ['position/add-position', { name: 'CEO' }],
  );
  await screen.findByText('Add employees');
  await type('Full name', 'An');
  // The service gets the call, but the app can't tell whether the employee was created.
  await service.next(POST, { lose: 'reply' });
  await press('Next');
  await screen.findByRole('button', { name: 'Later' });
  await press('Add employee');
  const [, second] = screen.getAllByLabelText('Full name');
  if (second) await user.type(second, 'An');
  await press('Next');
  await screen.findByText('Create your work schedule');
  // The numbers tell the two namesakes apart. Two calls with different numbers mean that the first
  // employee wasn't sent again and that the second wasn't mistaken for the first.
  expect(await sent(POST, 'identification')).toEqual(['0002', '0003']);
  expect(await sent(POST, 'group_id')).toEqual([63, 63]);
});

test('nobody is left out whose number was typed, but not their name', async () => {
  await start(
    described,
    branch,
    ['department/create', { name: 'IT' }],
    ['position/add-position', { name: 'CEO' }],
  );
  await type('Full name', 'An');
  await press('Add employee');
  const [, more] = screen.getAllByRole('button', { name: 'More details' });
  if (more) await user.press(more);
  await type('Phone number (optional)', '0908000001');
  await press('Next');
  await screen.findByText('Please enter the full name');
  // The first employee was complete, yet isn't sent either: the page checks all entries before it
  // sends one.
  expect(await sent('POST employee/create-employee')).toEqual([]);
});

test('a branch that was sent just before the app ended is not sent again, with the blank that keyboards add', () => {
  // The typed branch has no id yet. It takes 11 from the service's branch of the same name,
  // although a blank follows the typed one; with an id it counts as sent.
  const typed = { ...createSetup([]), branches: [{ key: 1, name: 'Quận 1 ', address: 'Chợ Bến Thành' }] };
  expect(createSetup([{ id: 11, name: 'Quận 1' }], typed).branches).toMatchObject([{ id: 11 }]);
});

test('a further company is not founded again after a lost answer, and keeps what was typed', async () => {
  const FOUND = 'POST auth/new-business';
  const WORKPLACES = 'GET shop/list-shop';
  // With a company, a branch and a shift in place, the app opens on its tabs, from where a further
  // company can be added.
  await start(described, branch, [
    'shift/create-shift-and-assign-shift',
    toOfficeShift({ branches: [], days: [] }, {}, [], 'en'),
  ]);
  await screen.findByRole('tab', { name: 'Employees' });
  const open = () => act(() => gotoRoute('UPDATE_COMPANY_INFO', { is_add_business: 1 }));
  open();
  await press('Next');
  await screen.findByText("Please enter your company's name");
  await type("Company's name", 'Lan Bakery');
  await press('Next');
  await press('Bán lẻ', 'checkbox');
  await press('Next');
  await press('Track hours worked', 'checkbox');
  await press('Next');
  // These replies follow the calls of `foundOnce`: it lists the workplaces, founds the company,
  // whose reply is lost, and lists them again to see whether it is there. That second look fails
  // too, so the outcome stays unknown and the attempt is kept.
  await service.next(WORKPLACES, {});
  await service.next(WORKPLACES, { status: 500 });
  await service.next(FOUND, { lose: 'reply' });
  await press('Done');
  await press('OK');
  await press('Close');

  open();
  // Nothing is typed this time, so getting through to "Done" shows that the answers were kept.
  // `foundOnce` now finds a workplace of that name which wasn't there before, and doesn't found
  // another.
  for (const button of ['Next', 'Next', 'Next', 'Done']) await press(button);
  await screen.findByText(/This workplace has been created/);
  // A single call in both rounds together. It holds the purpose chosen from the start and 'task',
  // the key of "Track hours worked".
  expect(await sent(FOUND, 'use_purpose')).toEqual([['timekeeping', 'task']]);
  await press('OK');
  await waitFor(() => expect(openedScreen().name).toBe('TAB_INOUT_SHIFT'));
});

// A shift from 8 to 17 gives 6 to 10 for clocking in and 15 to 19 for clocking out. The first row
// meets both ends of the table: 1 - 2 stops at 0, and 46 + 2 at 47. In the last row the end lies
// before the start, so it moves to the next day: 2 + 24 = 26.
test.each([
  [1, 46, 'h46', ['h0', 'h3', 'h44', 'h47']],
  [8, 17, 'h17', ['h6', 'h10', 'h15', 'h19']],
  [18, 2, 'h26', ['h16', 'h20', 'h24', 'h28']],
])('a shift from %i to %i can be clocked from two hours before to two hours after', (from, to, end, ids) => {
  // Two days of hours, so that the end of a night shift has an id of its own.
  const hours = Array.from({ length: 48 }, (_, hour) => ({ id: `h${hour}`, value: String(hour) }));
  const start_minute = { id: 'm0', value: '0' };
  const times = { start_hour: hours[from], start_minute, end_hour: hours[to], end_minute: start_minute };
  const { shift } = toOfficeShift({ branches: [], days: [] }, times, hours, 'en');
  expect(shift.end_hour_id).toBe(end);
  expect([
    shift.start_check_in_hour_id,
    shift.end_check_in_hour_id,
    shift.start_check_out_hour_id,
    shift.end_check_out_hour_id,
  ]).toEqual(ids);
});
