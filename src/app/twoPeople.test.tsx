import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { dayjs } from '@/services/dates/dayjs';
import { gotoRoute, type ScreenId, type ScreenProps } from '@/services/navigation';
import type { Path } from '@/services/rest/endpoints';
import { getRequest, postRequest, readPage } from '@/services/rest/restClient';
import type { Id } from '@/state';
import { DAY, serverTime } from '../../dev/service/company/serverTime';
import { prepareApp } from '../../tests/prepareApp';
import { pickTime, press } from '../../tests/press';
import { openedScreen, registerBlank } from '../../tests/startApp';

jest.mock('react-native-maps', () => ({}));
jest.mock('@/platform/map/MapView', () => ({ MapView: () => null }));
jest.mock('@/platform/files/fileSize', () => jest.requireActual('@/platform/files/fileSize.web'));
jest.mock('@/platform/files/formData', () => jest.requireActual('@/platform/files/formData.web'));

const { service, start } = prepareApp('PICKER', 'FILTER_BRANCH');
beforeAll(() => registerBlank('DATE_TIME_PICKER'));

interface Row {
  readonly id: Id;
  readonly [name: string]: unknown;
}
/** The first record of a list, or the one with this id. */
async function read(path: string, query: object = {}, id?: Id): Promise<Row> {
  const { data } = await getRequest(path as Path, query, { quiet: true });
  const rows = readPage(data as readonly Row[]).items;
  const row = rows.find(one => id === undefined || `${one.id}` === `${id}`) ?? (data as unknown as Row);
  return row;
}
const openScreen = <S extends ScreenId>(name: S, props: object) =>
  act(() => gotoRoute(name, props as ScreenProps[S]));
const type = (label: string, text: string) => async () => {
  const fields = await screen.findAllByLabelText(label);
  const [field] = fields.filter(one => one.type === 'TextInput');
  if (field) fireEvent.changeText(field, text);
};
/** Opens a record that was read just before. */
async function show<S extends ScreenId>(name: S, reading: Promise<Row>, toProps: (record: Row) => object) {
  const record = await reading;
  openScreen(name, toProps(record));
  return record;
}
const today = serverTime().format(DAY);
const tomorrow = serverTime().add(1, 'day').format(DAY);
const yesterday = serverTime().subtract(1, 'day').format(DAY);
async function readAppointment() {
  const { data } = await getRequest('work-schedule/list', { user_id: 5001, firstDay: today, lastDay: today });
  return Object.values(data?.todo_list ?? {})[0]?.[0] as Row & object;
}
const post = (path: string, body: object) => postRequest(path as 'branch/update', body as never);

const month = { employeeInfo: { id: 5001 }, currMonth: dayjs().month(), currYear: dayjs().year() };
const ofMonth = { user_id: 5001, month: month.currMonth + 1, year: month.currYear };

type Case = readonly [
  kind: string,
  path: string,
  /** Opens the record, and resolves to it. */
  show: () => Promise<Row>,
  mine: readonly (() => Promise<unknown>)[],
  /** A colleague changes the same value, and something else. */
  theirs: (record: Row) => object,
  asked: RegExp,
  sent: object,
];

/** Each value is touched by both, and something else by the colleague alone. */
test.each<Case>([
  [
    'a branch',
    'branch/update',
    () => show('BRANCH_FORM_SCREEN', read('branch/list'), item => ({ item })),
    [type('Name', 'Chi nhánh 1')],
    ({ id }) => ({ id, name: 'Quận Một', region_id: 32, description: 'Gần chợ' }),
    /Name: Quận Một/,
    { name: 'Chi nhánh 1', description: 'Gần chợ', region_id: 32 },
  ],
  [
    'a place to clock',
    'wifi/update-wifi',
    async () => {
      const place = {
        type: 'location',
        name: 'Cổng',
        branch_id: 11,
        radius: 150,
        latitude: 10,
        longitude: 106,
      };
      await post('wifi/add-wifi', place);
      return show('ADD_LOCATION_SCREEN', read('wifi/list-wifi', { type: 'location' }), item => ({ item }));
    },
    [type('Radius (m)', '200')],
    place => ({ ...place, name: 'Cổng sau', radius: 600 }),
    /Location: .*600 m/,
    { name: 'Cổng sau', radius: '200' },
  ],
  [
    'an employee',
    'employee/update-employee',
    () => show('ADD_EMPLOYEE', read('employee/detail', { user_id: 5001 }), employee => ({ employee })),
    [type('Address', '5 Lê Lợi')],
    record => ({ ...record, branch_id: 11, address: '7 Hàng Bạc', email: 'moi@example.com' }),
    /Address: 7 Hàng Bạc/,
    { address: '5 Lê Lợi', email: 'moi@example.com' },
  ],
  [
    'a shift',
    'shift/update-shift-assignment-with-shift',
    () =>
      show('ADD_SHIFT', read('shift/list-shift-assignment-with-shift-v2'), assignment => ({ assignment })),
    [type('Shift name', 'Ca một'), () => press('Sun', 'checkbox')],
    ({ shift }) => ({
      shift: { ...(shift as object), name: 'Ca 1', branch_ids: [11] },
      shift_assignment: { assignments: [0, 1, 1, 1, 1, 1, 1], branch_ids: [11] },
      break_times: [],
    }),
    /Shift name: Ca 1/,
    {
      shift: expect.objectContaining({ name: 'Ca một', branch_ids: [11] }),
      shift_assignment: expect.objectContaining({ assignments: [0, 1, 1, 1, 1, 1, 0] }),
    },
  ],
  [
    'a project',
    'bundle/update',
    () => show('CREATE_PROJECT', read('task-bundle/list', {}, 702), bundle => ({ bundle, isEdit: true })),
    [type('Project name', 'Món mới')],
    ({ id }) => ({ bundle_id: id, name: 'Thực đơn hè', user_ids: [5003, 5004] }),
    /Project name: Thực đơn hè/,
    { name: 'Món mới', user_ids: [5003, 5004] },
  ],
  [
    'a news post',
    'message/message-update',
    () => show('ADD_INFORMATION', read('message/detail', { id: 900 }), data => ({ data })),
    [type('Title', 'Đồng phục hè')],
    ({ id }) => ({ id, title: 'Đồng phục 2027', branches: [12] }),
    /Title: Đồng phục 2027/,
    { title: 'Đồng phục hè', branches: [12] },
  ],
  [
    'a rule',
    'news/update-news',
    () => show('ADD_RULE', read('news/detail', { news_id: 845 }), data => ({ data })),
    [type('Title', 'Vệ sinh')],
    ({ id }) => ({ id, title: 'Vệ sinh quầy', summary: 'Mỗi tối', status: 1, description: '' }),
    /Title: Vệ sinh quầy/,
    { title: 'Vệ sinh', summary: 'Mỗi tối' },
  ],
  [
    'overtime',
    'allowance/update-employee-overtime',
    async () => {
      const body = { user_id: 5001, start_time: `${today} 22:00`, end_time: `${tomorrow} 01:00` };
      await post('allowance/add-employee-overtime', { ...body, overtime_type_id: 581 });
      const entry = read('allowance/list-employee-overtime', ofMonth);
      return show('ADD_NEW_TIME_WORK', entry, itemTimeWork => ({ ...month, itemTimeWork }));
    },
    [() => press('More'), () => press('Edit'), () => pickTime(/^Date/, yesterday)],
    ({ id }) => ({ id, start_time: `${today} 18:00`, end_time: `${today} 22:00`, overtime_type_id: 582 }),
    /Time: 18:00 - 22:00/,
    { start_time: `${yesterday} 22:00`, end_time: `${today} 01:00`, overtime_type_id: 582 },
  ],
  [
    'an allowance',
    'allowance/update-employee-allowance',
    () =>
      show('ADD_ALLOWANCE', read('allowance/employee-allowance', { ...ofMonth, parent_id: 702 }), item => ({
        ...month,
        data: { id: 702, allowance_name: 'Khác' },
        itemAllowance: item,
      })),
    [() => press('More'), () => press('Edit'), type('Times', '4')],
    ({ id }) => ({ id, quantity: 5 }),
    /Times: 5/,
    { quantity: 4 },
  ],
  [
    'an appointment',
    'work-schedule/update',
    () => show('DETAIL_WORK_SCHEDULE', readAppointment(), data => ({ data })),
    [() => press('Edit'), type('Title', 'Họp')],
    item => ({ ...item, title: 'Họp tuần', date: today, user_ids: [5002, 5004], note: 'Tầng 3' }),
    /Title: Họp tuần/,
    { title: 'Họp', user_ids: [5002, 5004], note: 'Tầng 3' },
  ],
  [
    'a task',
    'task/update',
    () => show('EDIT_TASK', read('task/detail', { task_id: 6013 }), data => ({ data })),
    [type('Content', 'Nhận hàng')],
    ({ id }) => ({ task_id: id, title: 'Nhận và đếm', priority_id: 743, status_id: 732, is_done: 0 }),
    /Task: Nhận và đếm/,
    { title: 'Nhận hàng', priority_id: 743 },
  ],
  [
    'a label',
    'task-label/update',
    async () => {
      const label = await read('task-label/list', { bundle_id: 702 });
      openScreen('SELECT_LABELS', { bundle: { id: 702 } });
      await press(`Edit: ${label.name}`);
      return label;
    },
    [type('Name', 'Gấp lắm')],
    ({ id }) => ({ label_id: id, bundle_id: 702, name: 'Rất gấp', color: '#FF0E39' }),
    /Name: Rất gấp/,
    { name: 'Gấp lắm', color: '#FF0E39' },
  ],
  [
    'a shift’s receiver',
    'request/update-request',
    async () => {
      const wish = { type: 'shift-change', from_shift_id: 101, from_working_day: today, reason: 'Con ốm' };
      await post('request/make-request', wish);
      const request = read('request/detail', { id: 9001 });
      return show('REQUEST_CHANGE_SHIFT', request, data => ({ type: 'update-receiver', data }));
    },
    [
      () => press(/^Employee/),
      () => press(/^Lê Gia Châu/),
      () => press(/^Select shift/),
      () => press(/^Ca chiều/, 'radio'),
    ],
    ({ id }) => ({ id, type: 'shift-change', to_user_id: 5009, to_working_day: today }),
    /Takes over: Bùi Thu My/,
    { to_user_id: 5003, to_working_day: today },
  ],
])('of %s nothing is lost if two people change it', async (_, path, open, mine, theirs, asked, sent) => {
  await start();
  const record = await open();
  for (const step of mine) await step();
  await post(path, theirs(record));
  await press(/^(Save|Send|Update)$/);
  await screen.findByText(asked);
  await press('Replace');
  await waitFor(async () => expect(await service.calls(`POST ${path}`)).toHaveLength(2));
  const last = (await service.calls(`POST ${path}`)).at(-1);
  expect(Object.fromEntries(last?.fields ?? [])).toMatchObject(sent);
});

const choose = (row: string, option: string) => async () => {
  await press(new RegExp(`^${row}`));
  await press(option, 'radio');
};
const fill =
  (name: ScreenId, props: object, ...steps: readonly (() => Promise<unknown>)[]) =>
  async () => {
    openScreen(name, props);
    for (const step of steps) await step();
  };

type NewCase = readonly [
  kind: string,
  path: string,
  fillIn: () => Promise<unknown>,
  /** What a colleague adds, while nobody knows whether ours has arrived. */
  similar: object,
  asked: RegExp,
];

test.each<NewCase>([
  [
    'branch',
    'branch/add',
    fill('BRANCH_FORM_SCREEN', {}, type('Name', 'Hội An'), choose('Region', 'Miền Trung')),
    { name: 'Hội An', region_id: 31 },
    /added since: Hội An Do you/,
  ],
  [
    'employee',
    'employee/create-employee',
    fill('ADD_EMPLOYEE', {}, type('Full name', 'Lý Mai'), type('Email', 'mai@example.com')),
    { name: 'Lý Mai', email: 'lymai@example.com', branch_id: 11 },
    /added since: Lý Mai Do you/,
  ],
  [
    'project',
    'bundle/create',
    fill('CREATE_PROJECT', {}, type('Project name', 'Tết')),
    { name: 'Tết 2028', user_ids: [] },
    /added since: Tết 2028 Do you/,
  ],
  [
    'task',
    'task/create',
    fill('NEW_TASK', { bundle: { id: 702 } }, type('Task', 'Mua hoa')),
    { title: 'Mua hoa quả', bundle_id: 702 },
    /added since: Mua hoa quả Do you/,
  ],
  [
    'news post',
    'message/message-add',
    fill('ADD_INFORMATION', {}, type('Title', 'Nghỉ Tết'), choose('Category', 'Khuyến mãi')),
    { title: 'Nghỉ lễ', cat_id: 1, message: '', is_pin: 0 },
    /added since: Nghỉ lễ Do you/,
  ],
  [
    'rule',
    'news/add-news',
    fill('ADD_RULE', {}, type('Title', 'Vệ sinh')),
    { title: 'Vệ sinh', summary: 'Mỗi tối', description: '', status: 1 },
    /added since: Vệ sinh Do you/,
  ],
  [
    'allowance',
    'allowance/add-employee-allowance',
    fill(
      'ADD_ALLOWANCE',
      { ...month, data: { id: 702, allowance_name: 'Khác' }, shown: [{ id: 40_003 }] },
      choose('Reason', 'Đồng phục'),
    ),
    { ...ofMonth, allowance_id: 721, quantity: 1, amount: 180_000, allowance_day: today },
    /added since: Đồng phục × 1 Is it yours/,
  ],
  [
    'request',
    'request/make-request',
    fill('CREATE_WORK_QUIT_REQUEST', {}, type('Reason', 'Về quê')),
    { type: 'quit-work', date: today, reason: 'Đi học' },
    /added since: .*Đi học Do you/,
  ],
])('a lost %s is not taken for a similar one of a colleague', async (_, path, fillIn, similar, asked) => {
  await start();
  await fillIn();
  const form = openedScreen().name;
  await service.next(`POST ${path}`, { lose: 'request' });
  await press(/^(Create|Send|Add|Done)$/);
  await screen.findByText(/is not in the list so far/);
  await press('Cancel');
  await post(path, similar);
  await press(/^(Create|Send|Add|Done)$/);
  await screen.findByText(asked);
  await press(/^(Send|No, send mine)$/);
  await waitFor(() => expect(openedScreen().name).not.toBe(form));
  expect(await service.calls(`POST ${path}`)).toHaveLength(3);
});

test('an appointment that a colleague has put off since its notification shows its new time', async () => {
  await start();
  const then = await readAppointment();
  const later = { start_time: '15:00', end_time: '16:00' };
  await post('work-schedule/update', { ...then, ...later, date: today, user_ids: [5002] });
  openScreen('DETAIL_WORK_SCHEDULE', { data: then });
  await screen.findByText('15:00 - 16:00');
});

test.each([
  ['task', 'TASK_DETAIL', { data: { id: 6013 } }, 'task/delete', { task_id: 6013 }],
  ['request', 'REQUEST_DETAIL', { requestInfo: { id: 7982 } }, 'request/cancel-request', { id: 7982 }],
  ['news post', 'INFORMATION_DETAIL', { data: { id: 900 } }, 'message/message-delete', { id: 900 }],
] as const)(
  'a comment on a %s that a colleague has deleted stays where it was written',
  async (_, name, props, path, body) => {
    await start();
    openScreen(name, props);
    fireEvent.changeText(await screen.findByLabelText('Write a comment'), 'Thiếu 2 thùng');
    await post(path, body);
    await press('Send');
    await screen.findByText(/no longer there/);
    await press(/^(OK|Close)$/);
    await press('Back');
    await press('Keep editing');
    await screen.findByDisplayValue('Thiếu 2 thùng');
  },
);
