import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { getShown } from '@/platform/navigation';
import { back, gotoRoute, type ScreenProps } from '@/services/navigation';
import { openNotification } from '@/services/navigation/openNotification';
import { uncheckedPath } from '@/services/rest/endpoints';
import { getRequest, postRequest } from '@/services/rest/restClient';
import { prepareApp } from '../../../tests/prepareApp';
import { pickTime, press } from '../../../tests/press';
import { returnToApp } from '../../../tests/returnToApp';
import { openedScreen, registerBlank } from '../../../tests/startApp';
import { setWallClock } from '../../../tests/wallClock';

// Tasks without a place show no map.
jest.mock('react-native-maps', () => ({}));

const { service, openAs } = prepareApp(
  'CREATE_PROJECT',
  'TASK_DETAIL',
  'SUBTASK_DETAIL',
  'TEAM_TASK_LIST',
  'NEW_TASK',
  'TASK_DUE_DATE',
  'SELECT_LABELS',
  'WORK_TASK',
  'PICKER',
  'MODAL_ANIMATED_LIST',
  'ADD_EMPLOYEE_TO_SHIFT',
  'MODAL_TEXT_INPUT',
  'ACTION_SHEET',
);
beforeAll(() => registerBlank('TAB_CALENDAR', 'SELECT_ICON_TASK_GROUP', 'DATE_TIME_PICKER'));

const user = userEvent.setup();
const bodiesOf = async (path: string) =>
  (await service.calls(`POST ${path}`)).map(({ fields }) => Object.fromEntries(fields));

const openProject = () => gotoRoute('TEAM_TASK_LIST', { bundle: { id: 702, name: 'Thực đơn' } });
const openTask = (id: number) => () => openNotification({ activity: 'TASK_DETAIL', data: { id } });

const openProjectWith = async (title: string) => {
  await openAs('manager');
  const { data } = await postRequest('task/create', { title, bundle_id: 702 });
  act(openProject);
  return data?.id ?? '';
};

test('a task is created, listed once, and ticked', async () => {
  await openAs('manager', openProject);
  // Its first status is suggested for the task.
  await screen.findByRole('button', { name: 'Ý tưởng' });
  await press('New task');
  await press('Create');
  await screen.findByText('Please fill this in');
  await user.type(screen.getByPlaceholderText('Task name...'), 'Nếm thử món');
  await user.type(screen.getByLabelText('Description'), 'Muối <5 g');
  await press('Create');
  const [created] = await bodiesOf('task/create');
  // Descriptions are HTML.
  const description = 'Muối &#60;5 g';
  expect(created).toMatchObject({ title: 'Nếm thử món', bundle_id: 702, status_id: 734, description });
  await press('Nếm thử món: Not done', 'checkbox');
  await waitFor(async () => expect(await bodiesOf('task/check-done')).toHaveLength(1));
  expect(screen.getAllByRole('checkbox', { name: 'Nếm thử món: Done' })).toHaveLength(1);
});

test('a task is only created for a day that has passed meanwhile if that day is meant', async () => {
  setWallClock(Date.parse('2027-01-05T20:00:00+07:00'));
  await openAs('manager', openProject);
  await press('New task');
  await user.type(screen.getByPlaceholderText('Task name...'), 'Nếm thử món');
  await pickTime(/^Deadline/, '2027-01-06 17:00');
  setWallClock(Date.parse('2027-01-07T08:00:00+07:00'));
  await press('Create');
  await screen.findByText(/^The date is 06\/01\/2027\. That day has passed/);
  expect(await bodiesOf('task/create')).toEqual([]);
});

test('a search leaves out groups without hits, and a new task shows although it was not searched for', async () => {
  await openProjectWith('Chọn thực đơn');
  await user.type(await screen.findByPlaceholderText('Task name...'), 'Chọn');
  await waitFor(async () =>
    expect((await service.calls('GET task/list-group-task')).at(-1)?.query).toMatchObject({
      keyword: 'Chọn',
    }),
  );
  await screen.findByRole('checkbox', { name: /^Chọn thực đơn/ });
  expect(screen.queryByRole('button', { name: 'Nấu thử' })).toBeNull();
  await user.type(screen.getByPlaceholderText('Task name...'), 'xyz');
  await screen.findByText('Sorry! No result found');
  await press('New task');
  await user.type(screen.getByLabelText('Task'), 'Mua hoa');
  await press('Create');
  await screen.findByRole('checkbox', { name: /^Mua hoa/ });
});

test('a task that somebody takes over in a project shows among their own too', async () => {
  await openAs('manager');
  await press('Tasks', 'tab');
  await screen.findByRole('checkbox', { name: /^Đếm tiền/ });
  act(openTask(6013));
  await press(/^Assignee/);
  await press(/^Trần Thu Bình/);
  await press('Back');
  await screen.findByRole('checkbox', { name: /^Nhận và kiểm/ });
});

test('folded groups stay so after a look at another view', async () => {
  await openProjectWith('Chọn thực đơn');
  await screen.findByRole('checkbox', { name: /^Chọn thực đơn/ });
  await press('Ý tưởng');
  await press('Calendar', 'tab');
  await press('List', 'tab');
  await screen.findByRole('button', { name: 'Ý tưởng' });
  expect(screen.queryByRole('checkbox', { name: /^Chọn thực đơn/ })).toBeNull();
});

test('a refused tick goes back, and nothing else', async () => {
  await openProjectWith('Chọn thực đơn');
  await press('Reload');
  await service.next('POST task/check-done', { body: { error_code: 1, message: 'Đã khóa' } });
  await press('Chọn thực đơn: Not done', 'checkbox');
  await screen.findByText('Đã khóa');
  await press('OK');
  await screen.findByRole('checkbox', { name: 'Chọn thực đơn: Not done' });
});

test('a title that was refused stays in its dialog, and only the title of the stored task changes', async () => {
  await openAs('manager', openTask(6013));
  await press(/^Task: Nhận và kiểm/);
  await service.next('POST task/update', { body: { error_code: 1, message: 'Đã khóa' } });
  const field = await screen.findByPlaceholderText('Type some content');
  await user.clear(field);
  await press('Save');
  await screen.findByText('Please fill this in');
  await user.type(field, 'Nhận hàng');
  // A colleague changes something else in the meantime.
  await postRequest('task/update-priority', { task_id: 6013, priority_id: 743 });
  await press('Save');
  await screen.findByText('Đã khóa');
  await press('OK');
  await press('Save');
  await screen.findByRole('button', { name: 'Task: Nhận hàng' });
  expect((await bodiesOf('task/update')).at(-1)).toMatchObject({ title: 'Nhận hàng', priority_id: 743 });
});

test('what was typed into a field stays there until it is stored', async () => {
  await openAs('manager', openTask(6013));
  await press('Số hóa đơn');
  await service.next('POST task/update-task-custom-fields', { lose: 'request' });
  await user.type(await screen.findByLabelText('Số hóa đơn'), 'HD-12');
  await screen.findByText('Not sent.');
  // What was given up arrives after all, and is nobody else's.
  await postRequest('task/update-task-custom-fields', {
    task_id: 6013,
    customized_field_id: 724,
    value: 'HD-12',
  });
  await user.type(screen.getByDisplayValue('HD-12'), '3');
  await screen.findByRole('button', { name: 'Số hóa đơn: HD-123' });
  expect(await bodiesOf('task/update-task-custom-fields')).toHaveLength(3);
});

test('a page waits for what was typed into a field, and stays if it can’t be stored', async () => {
  await openAs('manager', openTask(6013));
  await press('Số hóa đơn');
  await service.next('POST task/update-task-custom-fields', { body: { error_code: 1, message: 'Đã khóa' } });
  await user.type(await screen.findByLabelText('Số hóa đơn'), 'HD-12', { skipBlur: true });
  await press('Back');
  await screen.findByText('Đã khóa');
  await press('OK');
  await user.type(screen.getByDisplayValue('HD-12'), '3', { skipBlur: true });
  await press('Back');
  await waitFor(() => expect(openedScreen().name).not.toBe('TASK_DETAIL'));
  expect((await bodiesOf('task/update-task-custom-fields')).at(-1)).toMatchObject({ value: 'HD-123' });
});

test('who copies a task comes back to their half-written comment', async () => {
  await openAs('manager', openTask(6013));
  await user.type(await screen.findByLabelText(/^Ask a question|Write a comment/), 'Bóng ở trong kho');
  for (const name of ['More', 'Copy task', 'Agree']) await press(name);
  await screen.findByText('The task has been copied');
  act(() => back());
  expect(await screen.findByDisplayValue('Bóng ở trong kho')).toBeTruthy();
});

test('who leaves the description of a task to a colleague keeps what they have written', async () => {
  await openAs('manager', openTask(6013));
  await press('Edit');
  const { onDoneEditing } = openedScreen().props as ScreenProps['RICH_TEXT_EDITOR_MODAL'];
  const { data } = await getRequest('task/detail', { task_id: 6013 });
  await postRequest('task/update', { ...data, task_id: 6013, description: 'Đã chốt' } as never);
  const isKept = onDoneEditing('Cao 3 mét');
  await press('Keep theirs');
  expect(await isKept).toBe(false);
});

test('labels that somebody has ticked are not gone after one wrong press', async () => {
  const isStored = async () => true;
  await openAs('manager', () => gotoRoute('SELECT_LABELS', { bundle: { id: 701 }, onSelectItem: isStored }));
  await press('Gấp', 'checkbox');
  await press('Close');
  await press('Keep editing');
  expect(screen.getByRole('checkbox', { name: 'Gấp' })).toBeChecked();
});

test('who is asked whose due date holds also reads how both repeat', async () => {
  await openAs('manager', openTask(6013));
  await press(/^Deadline/);
  await press(/^Repeat/);
  await press('Monthly', 'radio');
  await press(/^Repeat on/);
  await press('5', 'radio');
  await postRequest('task/update-looping', { task_id: 6013, loop_type: 'weekly', loop_interval: [1, 5] });
  await press('Done');
  const day = 'Deadline: 05/01/2027, 20:00';
  await screen.findByText(new RegExp(`${day}, Weekly: Monday, Friday\\s+Yours: .*, Monthly: 5$`));
  await press('Replace');
  await screen.findByRole('button', { name: day });
  expect((await bodiesOf('task/update-looping')).at(-1)).toMatchObject({ loop_interval: [5] });
});

test.each([
  ['the assignee', 6013, /^Assignee/, /^Trần Thu Bình/, 'assign', { assigned_id: 5003 }, /: Lê Gia Châu$/],
  ['the priority', 6013, /^Độ ưu tiên/, 'Vừa', 'update-priority', { priority_id: 743 }, /: Thấp$/],
  ['the status', 6013, /^Status/, 'Cần làm', 'update-status', { status_id: 733 }, /: Hoàn tất$/],
  ['the status of a part', 6056, /^Status/, 'Cần làm', 'update-status', { status_id: 733 }, /: Hoàn tất$/],
  [
    'a field of the project',
    6013,
    /^Kho/,
    'Kho khô',
    'update-task-custom-fields',
    { customized_field_id: 723, value: 1 },
    /: Kho lạnh/,
  ],
])(
  'what a colleague chooses for %s is not replaced without a question',
  async (_, task_id, field, mine, call, theirs, kept) => {
    await openAs('manager', openTask(task_id));
    await press(field);
    const role = call === 'assign' ? 'button' : 'radio';
    await screen.findByRole(role, { name: mine });
    await postRequest(uncheckedPath(`task/${call}`), { task_id, ...theirs });
    await press(mine, role);
    await press('Keep theirs');
    await screen.findByRole('button', { name: kept });
    expect(await bodiesOf(`task/${call}`)).toHaveLength(1);
  },
);

test('a text of a field is not lost that a colleague has written meanwhile', async () => {
  await openAs('manager', openTask(6013));
  await press('Số hóa đơn');
  await user.type(await screen.findByLabelText('Số hóa đơn'), 'HD-1', { skipBlur: true });
  const theirs = { task_id: 6013, customized_field_id: 724, value: 'HD-99' };
  await postRequest('task/update-task-custom-fields', theirs);
  await user.type(screen.getByDisplayValue('HD-1'), '2');
  await press('Keep theirs');
  await screen.findByRole('button', { name: 'Số hóa đơn: HD-99' });
  expect(await bodiesOf('task/update-task-custom-fields')).toEqual([theirs]);
});

test('who is asked whose costs hold reads both as the page writes them', async () => {
  await openAs('manager', openTask(6015));
  await press(/^Chi phí/);
  const field = await screen.findByLabelText('Chi phí');
  fireEvent.changeText(field, '1250000');
  const theirs = { task_id: 6015, customized_field_id: 722, value: '99000000' };
  await service.postAs('leadsBranch', 'task/update-task-custom-fields', theirs);
  fireEvent(field, 'blur');
  await screen.findByText(/Chi phí: 99,000,000 ₫\s+Yours: 1,250,000 ₫$/);
  await press('Keep theirs');
  await screen.findByRole('button', { name: 'Chi phí: 99,000,000 ₫' });
});

test('a notification opens the editor of a task, which keeps what it does not show', async () => {
  await openAs('manager', () => openNotification({ activity: 'EDIT_TASK', data: { data: { id: 6013 } } }));
  const field = await screen.findByDisplayValue(/^Nhận và kiểm/);
  await user.clear(field);
  await press('Save');
  await screen.findByText('Please fill this in');
  await user.type(field, 'Nhận hàng');
  const same = { priority_id: 741, status_id: 732, assigned_id: 5001, duration: 0, is_done: 0 };
  await postRequest('task/update', { ...same, task_id: 6013, title: 'Nhận và đếm' });
  await press('Save');
  await press('Keep theirs');
  await user.clear(await screen.findByDisplayValue('Nhận và đếm'));
  await user.type(field, 'Nhận hàng');
  await press('Save');
  await waitFor(async () => expect(await bodiesOf('task/update')).toHaveLength(2));
  expect((await bodiesOf('task/update'))[1]).toMatchObject({
    title: 'Nhận hàng',
    priority_id: 741,
    status_id: 732,
    assigner_ids: [5001],
  });
});

test('a task with several people lists them, and keeps them when something else changes', async () => {
  const assigned_user = [
    { id: 5001, name: 'Nguyễn Minh An' },
    { id: 5002, name: 'Trần Thu Bình' },
  ];
  const data = { id: 6013, title: 'Nhận hàng', bundle_id: 701, assigned_user };
  await service.next('GET task/detail', { body: { error_code: 0, data }, times: 3 });
  await openAs('manager', openTask(6013));
  await press('Assignee: Nguyễn Minh An, Trần Thu Bình');
  await press('Edit');
  await press(/^Lê Gia Châu/, 'checkbox');
  await press('Select');
  await waitFor(async () => expect(await bodiesOf('task/update')).toHaveLength(1));
  expect((await bodiesOf('task/update'))[0]).toMatchObject({ assigner_ids: [5001, 5002, 5003] });
});

test('a follower stays out who is taken out again while the first change is still on its way', async () => {
  await openAs('manager', openTask(6013));
  await press('Followers: Trần Thu Bình, Nguyễn Minh An');
  await press(/^Lê Gia Châu/, 'checkbox');
  await service.next('POST task/collaborators', { delay: 800 });
  await press('Select');
  await press(/^Followers: .*Lê Gia Châu/);
  await press(/^Lê Gia Châu/, 'checkbox');
  await press('Select');
  await waitFor(async () => expect(await bodiesOf('task/collaborators')).toHaveLength(2));
  expect((await bodiesOf('task/collaborators'))[1]).toMatchObject({ collaborator_ids: [5002, 5001] });
});

test('what a colleague changes shows by itself, in the task and in the list below', async () => {
  const id = await openProjectWith('Chọn nhà cung cấp');
  await press(/^Chọn nhà cung cấp/);
  await screen.findByRole('button', { name: 'Status: Ý tưởng' });
  await postRequest('task/update-status', { task_id: id, status_id: 735 });
  await screen.findByRole('button', { name: 'Status: Nấu thử' });
  await press('Back');
  expect(await screen.findAllByRole('button', { name: /^Chọn nhà cung cấp/ })).toHaveLength(1);
});

const planComments = (page: number, content: string) => {
  const data = {
    items: [{ id: content, type: 'comment', content }],
    meta: { current_page: page, total_pages: 2 },
  };
  return service.next('GET comment/list', { body: { data } });
};

test('who has scrolled to old comments finds them there after a colleague has changed the task', async () => {
  await planComments(1, 'Đã nhận');
  await openAs('manager', openTask(6013));
  const last = await screen.findByText('Đã nhận');
  await planComments(2, 'Bao giờ giao?');
  const end = { contentOffset: { y: 200 }, contentSize: { height: 900 }, layoutMeasurement: { height: 700 } };
  fireEvent.scroll(last, { nativeEvent: end });
  await screen.findByText('Bao giờ giao?');
  await planComments(1, 'Đã kiểm');
  await planComments(2, 'Bao giờ giao?');
  await postRequest('task/update-priority', { task_id: 6013, priority_id: 743 });
  await screen.findByText('Đã kiểm');
  expect(screen.getByText('Bao giờ giao?')).toBeTruthy();
});

test('who comes back to a task also gets the comments that were written meanwhile', async () => {
  // Screens of earlier tests would load theirs too.
  jest.mocked(AppState.addEventListener).mockClear();
  await planComments(1, 'Đã nhận');
  await openAs('manager', openTask(6013));
  await screen.findByText('Đã nhận');
  act(returnToApp);
  await waitFor(async () => expect(await service.calls('GET comment/list')).toHaveLength(2));
});

test('what a colleague has changed also shows after a refusal, if nobody has told of it', async () => {
  await openAs('manager', openTask(6013));
  await screen.findByRole('checkbox', { name: /^Dán nhãn/ });
  await service.cut(true);
  await postRequest('task/update-status', { task_id: 6013, status_id: 733 });
  await service.next('POST task/check-done', { body: { error_code: 1, message: 'Đã được duyệt' } });
  await press('Not done');
  await press('OK');
  await screen.findByRole('button', { name: 'Status: Hoàn tất' });
});

test('a task that a colleague has deleted is gone once it could not be changed', async () => {
  await openAs('manager', openTask(6013));
  await press(/^Task: Nhận và kiểm/);
  await user.type(await screen.findByPlaceholderText('Type some content'), ' hơn');
  await postRequest('task/delete', { task_id: 6013 });
  await press('Save');
  await press('OK');
  act(() => back());
  await screen.findByText('This is no longer there.');
  expect(screen.queryByRole('button', { name: /^Task: / })).toBeNull();
});

test('a task that was moved keeps what a colleague has changed meanwhile', async () => {
  await openAs('manager', openTask(6013));
  await press('More');
  await press('Move task');
  await press('Thực đơn mùa hè', 'radio');
  const same = { priority_id: 741, status_id: 732, assigned_id: 5001, duration: 0, is_done: 0 };
  await postRequest('task/update', { ...same, task_id: 6013, title: 'Nhận và đếm' });
  await press('Nấu thử', 'radio');
  await screen.findByText('The task has been moved');
  await screen.findByRole('button', { name: 'Task: Nhận và đếm' });
});

test('a status of the old project is not offered for a task that a colleague has moved to another one', async () => {
  await openAs('manager', openTask(6013));
  await press('Status: Đang làm');
  await service.cut(true);
  await postRequest('task/pick-bundle', { task_id: 6013, bundle_id: 702, status_id: 735 });
  await press('Hoàn tất', 'radio');
  await screen.findByText(/^Somebody else has changed this in the meantime/);
  await press('OK');
  await screen.findByRole('button', { name: 'Status: Nấu thử' });
  expect(await bodiesOf('task/update-status')).toEqual([]);
});

test('a task for a status or a project that is gone stays in its form, and the list loses that status', async () => {
  await openAs('manager', openProject);
  await screen.findByRole('button', { name: 'Nấu thử' });
  await press('New task');
  await user.type(screen.getByLabelText('Task'), 'Mua hoa');
  await press(/^Status/);
  await press('Nấu thử', 'radio');
  await postRequest('task-bundle-status/delete', { status_id: 735 });
  await press('Create');
  await screen.findByText('This status is no longer there.');
  await press('OK');
  await press(/^Status/);
  await press('Ý tưởng', 'radio');
  await postRequest('bundle/delete', { bundle_id: 702 });
  await press('Create');
  await screen.findByText('There is no such project.');
  await press('OK');
  expect(screen.getByLabelText('Task')).toHaveProp('value', 'Mua hoa');
  act(() => back());
  await screen.findByRole('button', { name: 'Ý tưởng' });
  expect(screen.queryByRole('button', { name: 'Nấu thử' })).toBeNull();
});

test('somebody without the right to it only reads a title', async () => {
  await openAs('employee', openTask(6013));
  await press(/^Task: Nhận và kiểm/);
  await screen.findByText('You do not have permission for this action');
  expect(screen.queryByPlaceholderText('Type some content')).toBeNull();
});

test('a reload also asks what the user may do by now', async () => {
  await openAs('employee', openProject);
  await screen.findByRole('button', { name: 'Ý tưởng' });
  await waitFor(() => expect(screen.queryByRole('button', { name: 'New task' })).not.toBeOnTheScreen());
  const items = [{ id: 702, permission: { 'create-task': 1 } }];
  await service.next('GET task-bundle/list', { body: { data: { items } } });
  await press('Reload');
  await screen.findByRole('button', { name: 'New task' });
});

describe('a repeating task', () => {
  async function findBox(title: string) {
    const id = await openProjectWith(title);
    await postRequest('task/update-looping', { task_id: id, loop_type: 'weekly', loop_interval: [1] });
    await postRequest('task/update-deadline', { task_id: id, deadline_date: '2027-01-06' });
    await press('Reload');
    return screen.findByRole('checkbox', { name: `${title}: Not done` });
  }

  test('is done after a lost answer too, and has its next one', async () => {
    const box = await findBox('Kiểm quỹ');
    await service.next('POST task/check-done', { lose: 'reply' });
    await user.press(box);
    await screen.findByRole('checkbox', { name: 'Kiểm quỹ: Done' });
    await screen.findByRole('checkbox', { name: 'Kiểm quỹ: Not done' });
    await waitFor(() => expect(screen.queryByText(/try again/)).not.toBeOnTheScreen());
  });

  test('is not to be ticked again as long as nobody knows', async () => {
    const box = await findBox('Kiểm quỹ');
    await service.next('POST task/check-done', { lose: 'reply' });
    await service.next('GET task/detail', { delay: 1 });
    await service.next('GET task/detail', { lose: 'request' });
    await user.press(box);
    await screen.findByText(/not known whether/);
  });

  test('is not ticked again that a colleague has done, of whom nobody has told', async () => {
    const box = await findBox('Kiểm quỹ');
    await service.cut(true);
    const [{ task_id = 0 } = {}] = await bodiesOf('task/update-looping');
    await postRequest('task/check-done', { task_id: Number(task_id), is_done: true });
    await user.press(box);
    await press('OK');
    expect(await bodiesOf('task/check-done')).toHaveLength(1);
    expect(await screen.findAllByRole('checkbox', { name: /^Kiểm quỹ/ })).toHaveLength(1);
  });

  test('has one successor, also after a hurried second tick', async () => {
    const box = await findBox('Kiểm kho');
    await service.next('POST task/check-done', { delay: 800 });
    await user.press(box);
    await user.press(box);
    // The task's own page knows of the tick too.
    await press(/^Kiểm kho/);
    await screen.findByRole('button', { name: 'Done' });
    act(() => back());
    await screen.findByRole('checkbox', { name: 'Kiểm kho: Not done' });
    expect(await bodiesOf('task/check-done')).toHaveLength(1);
  });

  test('is not approved twice by who chooses what it is already', async () => {
    const id = await openProjectWith('Duyệt quỹ');
    await postRequest('task/update-looping', { task_id: id, loop_type: 'weekly', loop_interval: [1] });
    await postRequest('task/update-check-done-type', { task_id: id, is_task_approval: true });
    await press('Duyệt quỹ: Pending');
    await press('Approve', 'radio');
    await press('Duyệt quỹ: Approved');
    await press('Approve', 'radio');
    await press('Duyệt quỹ: Approved');
    await press('Deny', 'radio');
    await waitFor(async () =>
      expect(await bodiesOf('task/check-done')).toMatchObject([{ is_done: 1 }, { is_done: -1 }]),
    );
  });

  test('of a project has its next one in the own list too', async () => {
    await openAs('manager');
    await postRequest('task/assign', { task_id: 6013, assigned_id: 5002 });
    await postRequest('task/update-looping', { task_id: 6013, loop_type: 'weekly', loop_interval: [1] });
    await press('Tasks', 'tab');
    await press(/^Nhận và kiểm.*: Not done$/, 'checkbox');
    await screen.findByRole('checkbox', { name: /^Nhận và kiểm.*: Done$/ });
    await screen.findByRole('checkbox', { name: /^Nhận và kiểm.*: Not done$/ });
  });
});

test('a part is added to a task, and the task is deleted with the list following', async () => {
  await openProjectWith('Trang trí quán');
  await press(/^Trang trí quán/);
  await press('Add a sub-task');
  await user.type(await screen.findByPlaceholderText('Task name...'), 'Mua hoa', { submitEditing: true });
  await screen.findByRole('checkbox', { name: 'Mua hoa: Not done' });
  expect((await bodiesOf('task/create')).at(-1)).toMatchObject({ title: 'Mua hoa', bundle_id: 702 });
  await press('More');
  await press('Delete');
  await service.next('POST task/delete', { lose: 'reply' });
  await press('Agree');
  await waitFor(() =>
    expect(screen.queryByRole('button', { name: /^Trang trí quán/ })).not.toBeOnTheScreen(),
  );
});

test('who looks for a project that is not there is not told that there are none', async () => {
  await openAs('manager');
  await press('Tasks', 'tab');
  await press(/My tasks/);
  await press('Projects');
  await screen.findByRole('button', { name: /^Thực đơn/ });
  await user.type(screen.getByPlaceholderText('Search'), 'xyz');
  await screen.findByText('Sorry! No result found');
});

test('a project that could not be loaded is not saved empty', async () => {
  await openAs('manager');
  await service.next('GET task-bundle/detail', { status: 500 });
  await postRequest('bundle/update', { bundle_id: 702, name: 'Thực đơn', user_ids: [5003] });
  act(() => gotoRoute('CREATE_PROJECT', { bundle: { id: 702, name: 'Thực đơn' }, isEdit: true }));
  await screen.findByRole('button', { name: 'Retry' });
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();
  await press('Retry');
  await press('Save');
  expect((await bodiesOf('bundle/update')).at(-1)).toMatchObject({ name: 'Thực đơn', user_ids: [5003] });
});

test('who changes the colour of a project keeps the icon that a colleague has chosen since', async () => {
  await openAs('manager');
  await postRequest('task-bundle/set-icon', { bundle_id: 702, icon: 'rocket', color: '#FF0E39' });
  const bundle = { id: 702, name: 'Thực đơn', icon: 'tasks' };
  act(() => gotoRoute('CREATE_PROJECT', { bundle, isEdit: true }));
  await press('Icon and color');
  expect(openedScreen().props).toMatchObject({ selectedIcon: 'rocket', selectedColor: '#FF0E39' });
});

test('a project keeps what somebody else has changed while its form was open', async () => {
  await openAs('manager', () =>
    gotoRoute('CREATE_PROJECT', { bundle: { id: 702, name: 'Thực đơn' }, isEdit: true }),
  );
  const name = await screen.findByLabelText('Project name');
  const { value } = name.props;
  await postRequest('bundle/update', { bundle_id: 702, name: value, user_ids: [5003, 5004] });
  await user.clear(name);
  await user.type(name, 'Món mới');
  await press('Save');
  await waitFor(async () => expect(await bodiesOf('bundle/update')).toHaveLength(2));
  expect((await bodiesOf('bundle/update'))[1]).toMatchObject({ name: 'Món mới', user_ids: [5003, 5004] });
});

test('nobody approves a task that a colleague has denied while they were choosing', async () => {
  const task_id = await openProjectWith('Duyệt thực đơn');
  await postRequest('task/update-check-done-type', { task_id, is_task_approval: true });
  await press('Duyệt thực đơn: Pending');
  await postRequest('task/check-done', { task_id, is_done: -1 });
  await press('Approve', 'radio');
  await screen.findByText(/^Somebody else has changed this/);
  await press('OK');
  await screen.findByRole('button', { name: 'Duyệt thực đơn: Denied' });
  expect(await bodiesOf('task/check-done')).toHaveLength(1);
});

test('a tick approves nothing, and "Deny" ticks nothing, that a colleague has made the other meanwhile', async () => {
  const task_id = await openProjectWith('Thử món');
  await screen.findByRole('checkbox', { name: 'Thử món: Not done' });
  await service.cut(true);
  await postRequest('task/update-check-done-type', { task_id, is_task_approval: true });
  await press('Thử món: Not done', 'checkbox');
  await screen.findByText(/^Somebody else has changed this/);
  await press('OK');
  await press('Thử món: Pending');
  await postRequest('task/update-check-done-type', { task_id, is_task_approval: false });
  await press('Deny', 'radio');
  await screen.findByText(/^Somebody else has changed this/);
  await press('OK');
  await screen.findByRole('checkbox', { name: 'Thử món: Not done' });
  expect(await bodiesOf('task/check-done')).toEqual([]);
});

test('nobody approves a form that was denied while they were asked whether they are sure', async () => {
  await openAs('leadsBranch', openTask(6058));
  await press('Pending');
  await press('Approve', 'radio');
  await screen.findByRole('button', { name: 'Confirm' });
  await postRequest('task/check-done', { task_id: 6058, is_done: -1 });
  await press('Confirm');
  await screen.findByText(/^Somebody else has changed this/);
  expect(await bodiesOf('task/check-done')).toHaveLength(1);
});

test.each([
  ['costs', 'task/update-task-custom-fields', { customized_field_id: 722, value: '99000000' }],
  ['title', 'task/update', { title: 'Duyệt mua bảng LED' }],
])('nobody approves a task without having seen its new %s', async (_, path, change) => {
  await openAs('manager', openTask(6015));
  await press('Pending');
  await press('Approve', 'radio');
  await screen.findByRole('button', { name: 'Confirm' });
  await service.postAs('leadsBranch', path, { task_id: 6015, ...change });
  await press('Confirm');
  await screen.findByText(/^Somebody else has changed this/);
  await press('OK');
  expect(await bodiesOf('task/check-done')).toEqual([]);
  for (const [name, role] of [['Pending'], ['Approve', 'radio'], ['Confirm']] as const)
    await press(name, role);
  await screen.findByRole('button', { name: 'Approved' });
});

test('nobody approves a form whose answers or files were changed while it was open', async () => {
  await openAs('leadsBranch', openTask(6058));
  const { data } = await getRequest('task/detail', { task_id: 6058 });
  const forms = data?.form_info?.forms?.map(field => ({ ...field, content: `${field.content}0` }));
  const form_info = { ...data?.form_info, forms };
  for (const [call, changed] of [
    ['GET task/detail', { ...data, form_info }],
    ['GET file/list', [{ id: 1, name: 'Báo giá mới.pdf' }]],
  ] as const) {
    await press('Pending');
    await press('Approve', 'radio');
    await screen.findByRole('button', { name: 'Confirm' });
    await service.next(call, { body: { data: changed } });
    await press('Confirm');
    await screen.findByText(/^Somebody else has changed this/);
    await press('OK');
  }
  expect(await bodiesOf('task/check-done')).toEqual([]);
});

test('nobody approves a form without the comment that came while it was open', async () => {
  await openAs('leadsBranch', openTask(6058));
  await press('Pending');
  await press('Approve', 'radio');
  const content = encodeURIComponent(JSON.stringify('Số tiền sai, đừng duyệt'));
  await service.postAs('manager', 'comment/add', { source: 'task', object_id: 6058, content });
  await press('Confirm');
  await press('OK');
  expect(await bodiesOf('task/check-done')).toEqual([]);
  await screen.findByText('Số tiền sai, đừng duyệt');
  await service.next('GET task/detail', { delay: 500 });
  for (const [name, role] of [['Pending'], ['Approve', 'radio'], ['Confirm']] as const)
    await press(name, role);
  expect(getShown().overlays.at(-1)?.name).toBe('SPINNER');
  await waitFor(async () => expect(await bodiesOf('task/check-done')).toHaveLength(1));
});

test('a task is not deleted with the file or comment that its assignee has added meanwhile', async () => {
  await openAs('manager', openTask(6013));
  const tryToDelete = async () => {
    for (const name of ['More', 'Delete', 'Agree']) await press(name);
  };
  await screen.findByRole('button', { name: 'Attachments' });
  const content = encodeURIComponent(JSON.stringify('Thiếu 2 thùng'));
  await service.postAs('employee', 'comment/add', { source: 'task', object_id: 6013, content });
  await tryToDelete();
  await screen.findByText(/new comment.*Thiếu 2 thùng$/);
  await press('OK');
  await service.next('GET file/list', { body: { data: [{ id: 1, name: 'Phiếu giao.pdf' }] } });
  await tryToDelete();
  await screen.findByText(/^Somebody else has changed this/);
  await press('OK');
  expect(await bodiesOf('task/delete')).toEqual([]);
  await tryToDelete();
  await waitFor(async () => expect(await bodiesOf('task/delete')).toHaveLength(1));
});

test('a status is not deleted with the task that came there meanwhile', async () => {
  const task_id = await openProjectWith('Nếm thử');
  await press('More: Nấu thử');
  await press('Delete');
  await service.postAs('manager', 'task/update-status', { task_id, status_id: 735 });
  await press('Agree');
  await screen.findByText(/^Somebody else has changed this/);
  await press('OK');
  expect(await bodiesOf('task-bundle-status/delete')).toEqual([]);
  await press('More: Nấu thử');
  await press('Delete');
  await press('Agree');
  await waitFor(async () => expect(await bodiesOf('task-bundle-status/delete')).toHaveLength(1));
});

test('a long status is deleted although tasks have moved up from its next page since it was shown', async () => {
  await openAs('manager');
  for (let n = 1; n <= 22; n++) await postRequest('task/create', { title: `Món ${n}`, bundle_id: 702 });
  // Here the list has room for all pages, and would load them.
  await service.next('GET task/load-more', { status: 500 });
  act(openProject);
  await screen.findByRole('button', { name: 'Retry' });
  const { data } = await getRequest('task/list-group-task', { bundle_id: 702 });
  await postRequest('task/delete', { task_id: data?.items?.[0]?.items?.[0]?.id ?? '' });
  await waitFor(() => expect(screen.queryByRole('checkbox', { name: /^Món 22/ })).toBeNull());
  for (const name of ['More: Ý tưởng', 'Delete', 'Agree']) await press(name);
  await waitFor(async () => expect(await bodiesOf('task-bundle-status/delete')).toHaveLength(1));
});

test('a form is not decided on a page that does not show its answers', async () => {
  const form = { id: 6013, title: 'Đề nghị mua hàng', is_form: 1, is_private: 1, is_done: 0 };
  await service.next('GET task/detail', { body: { data: form } });
  await openAs('manager', openTask(6013));
  await screen.findByRole('button', { name: 'Task: Đề nghị mua hàng' });
  await screen.findByRole('button', { name: 'Attachments' });
  expect(screen.queryByRole('button', { name: 'Pending' })).toBeNull();
});

test('what was typed into a check-list is stored when its page closes, with all that the item has', async () => {
  const item = { data: { id: 781 }, task: { id: 6013 } };
  await openAs('employee', () => openNotification({ activity: 'SUBTASK_DETAIL', data: item }));
  await user.type(await screen.findByLabelText('Note'), ' (x2)', { skipBlur: true });
  // A colleague hands it over meanwhile.
  const note = 'Chụp ảnh tem niêm phong của từng thùng';
  await postRequest('task/update-time-entry', { time_entry_id: 781, note, user_id: 5009 });
  await press('Back');
  await waitFor(async () => expect(await bodiesOf('task/update-time-entry')).toHaveLength(2));
  const [, stored] = await bodiesOf('task/update-time-entry');
  expect(stored).toMatchObject({ note: `${note} (x2)`, user_id: 5009 });
});

test('an item of a check-list stays ticked whose note was only just changed', async () => {
  const item = { data: { id: 781 }, task: { id: 6013 } };
  await openAs('employee', () => openNotification({ activity: 'SUBTASK_DETAIL', data: item }));
  await service.next('POST task/update-time-entry', { delay: 300 });
  await user.type(await screen.findByLabelText('Note'), ' (x2)');
  await press('Not done');
  const readItems = async () => (await getRequest('task/detail', { task_id: 6013 })).data?.time_entries;
  const kept = { note: expect.stringMatching(/ \(x2\)$/), is_done: true };
  await waitFor(async () => expect(await readItems()).toMatchObject([kept]));
});
