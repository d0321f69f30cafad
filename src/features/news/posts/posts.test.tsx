import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { back, gotoRoute, type ScreenProps } from '@/services/navigation';
import { openNotification } from '@/services/navigation/openNotification';
import { getRequest, postRequest } from '@/services/rest/restClient';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { openedScreen, registerBlank } from '../../../../tests/startApp';

jest.mock('@/platform/files/fileSize', () => jest.requireActual('@/platform/files/fileSize.web'));
jest.mock('@/platform/files/formData', () => jest.requireActual('@/platform/files/formData.web'));
jest.mock('@/platform/files/documentPicker', () => ({
  pickDocument: async () => ({ path: 'data:,menu', filename: 'Thực đơn.pdf', mime: '', size: 4 }),
}));

const { service, start } = prepareApp(
  'LIST_INFORMATIONS',
  'INFORMATION_DETAIL',
  'ADD_INFORMATION',
  'CREATE_CATEGORY_MODAL',
  'PICKER',
);
const sent = async (...paths: readonly string[]) =>
  (await service.calls()).filter(({ call }) => paths.some(path => call === `POST ${path}`));

async function attach() {
  await press('Add: Attachments');
  await press('Documents');
  await screen.findByText('Thực đơn.pdf');
}

test('a post whose files were refused stays open, and another try sends only the files', async () => {
  await start();
  act(() => gotoRoute('LIST_INFORMATIONS'));
  await press('Add');
  await press('Send');
  expect(await screen.findAllByText('Please fill this in')).toHaveLength(2);
  await press(/^Category/);
  await press('Khuyến mãi', 'radio');
  fireEvent.changeText(screen.getByLabelText('Title'), ' ');
  await press('Send');
  expect(screen.getByText('Please fill this in')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('Title'), 'Thực đơn mùa hè');
  await attach();

  await service.next('POST message/update-file', { body: { error_code: 5, message: 'Hết chỗ' } });
  await press('Send');
  await screen.findByText('The post has been saved. Cannot upload file. Hết chỗ');
  await press('OK');
  expect(openedScreen().name).toBe('ADD_INFORMATION');
  await press('Send');
  await waitFor(() => expect(openedScreen().name).toBe('LIST_INFORMATIONS'));
  await screen.findByText('Thực đơn mùa hè');

  const calls = await sent('message/message-add', 'message/message-update', 'message/update-file');
  expect(calls.map(({ call }) => call)).toEqual([
    'POST message/message-add',
    'POST message/update-file',
    'POST message/update-file',
  ]);
  expect(calls.at(-1)?.fields.map(([name]) => name)).toEqual(['message_id', 'filename_0', 'files[]']);
});

test('after lost answers there is one post, and each of its files once', async () => {
  await start();
  act(() => gotoRoute('ADD_INFORMATION'));
  await press(/^Category/);
  await press('Khuyến mãi', 'radio');
  fireEvent.changeText(screen.getByLabelText('Title'), 'Lịch nghỉ Tết');
  await attach();

  await service.next('POST message/message-add', { lose: 'reply' });
  await service.next('GET message/message-list', { delay: 1, times: 2 });
  await service.next('GET message/message-list', { lose: 'request' });
  await press('Send');
  await press('OK');
  fireEvent.changeText(screen.getByLabelText('Title'), 'Lịch nghỉ Tết 2027');
  await service.next('POST message/update-file', { lose: 'reply' });
  await press('Send');
  await screen.findByText(/^The post has been saved. It is not known whether its files/);
  await press('OK');
  await press('Send');
  await waitFor(() => expect(openedScreen().name).not.toBe('ADD_INFORMATION'));
  expect(await sent('message/message-add')).toHaveLength(1);
  const [update] = await sent('message/message-update');
  expect(Object.fromEntries(update?.fields ?? [])).toMatchObject({ title: 'Lịch nghỉ Tết 2027' });
  expect(await sent('message/update-file')).toHaveLength(1);
});

test('a post whose answer was lost is not taken for the next one', async () => {
  await start();
  async function send(title: string) {
    act(() => gotoRoute('ADD_INFORMATION'));
    await press(/^Category/);
    await press('Khuyến mãi', 'radio');
    fireEvent.changeText(screen.getByLabelText('Title'), title);
    await press('Send');
  }
  await service.next('POST message/message-add', { lose: 'reply' });
  await service.next('GET message/message-list', { delay: 1, times: 2 });
  await service.next('GET message/message-list', { lose: 'request' });
  await send('Lịch nghỉ Tết');
  await press('OK');
  act(() => gotoRoute('pop'));
  await send('Đồng phục mới');
  await screen.findByText(/^Your last try has arrived by now/);
});

test('a changed post keeps its text as stored, and its pin when that came as text', async () => {
  const data = {
    id: 900,
    title: 'Đồng phục',
    message: '%3Cp%3E5%25%3C%2Fp%3E',
    is_pin: '1',
    required_read: 0,
    category: { id: 1, name: 'Nội bộ' },
  };
  await start();
  act(() => gotoRoute('ADD_INFORMATION', { data }));
  await service.next('GET message/detail', { body: { data } });
  await press('Save');
  await waitFor(() => expect(openedScreen().name).not.toBe('ADD_INFORMATION'));
  const [update, ...others] = await sent('message/message-update', 'message/update-file');
  expect(Object.fromEntries(update?.fields ?? [])).toMatchObject({
    id: 900,
    message: data.message,
    is_pin: 1,
  });
  expect(others).toEqual([]);
});

test('a post can lose its text', async () => {
  registerBlank('RICH_TEXT_EDITOR_MODAL');
  await start();
  const { data } = await getRequest('message/detail', { id: 900 });
  act(() => gotoRoute('ADD_INFORMATION', { data }));
  await press('Content');
  const { onDoneEditing } = openedScreen().props as ScreenProps['RICH_TEXT_EDITOR_MODAL'];
  act(() => {
    onDoneEditing('');
    back();
  });
  await press('Save');
  await screen.findByText('Edited successfully!');
  expect((await getRequest('message/detail', { id: 900 })).data?.message).toBe('');
});

test('a post that was opened by a notification is deleted as it was read, and leaves the list below', async () => {
  await start();
  act(() => gotoRoute('LIST_INFORMATIONS'));
  await screen.findByRole('button', { name: /^Đồng phục/ });
  act(() => openNotification({ activity: 'INFORMATION_DETAIL', data: { id: 900 } }));
  await press('More');
  await press('Delete');
  const rewritten = { id: 900, title: 'Đồng phục mới', message: 'Từ tháng 2', is_pin: 0 };
  await postRequest('message/message-update', rewritten);
  await press('Agree');
  await screen.findByText(/^Somebody else has changed this/);
  await press('OK');
  await screen.findByRole('heading', { name: 'Đồng phục mới' });
  await press('More');
  await press('Delete');
  await press('Agree');
  await waitFor(() => expect(openedScreen().name).toBe('LIST_INFORMATIONS'));
  expect(screen.queryByRole('button', { name: /^Đồng phục/ })).toBeNull();
});

test('heads of a branch must choose one, and a category needs a section', async () => {
  await start({ client_role: 'BRANCH' });
  act(() =>
    gotoRoute('ADD_INFORMATION', {
      data: { id: 900, title: 'Đồng phục', category: { id: 1, name: 'Nội bộ' } },
    }),
  );
  await press('Save');
  await screen.findByText('Please fill this in');
  await press('Department');
  await press('Phục vụ', 'checkbox');
  await press('Save');
  await screen.findByRole('button', { name: /^Department.*Phục vụ/ });
  expect(await service.calls('GET department/list-departments')).toHaveLength(1);

  await service.next('GET news/list-section', { body: { error_code: 0, data: { items: [] } } });
  await press('New Category');
  fireEvent.changeText(screen.getByPlaceholderText("Type a category's name"), 'Đào tạo');
  await press('Create');
  await screen.findByText('Please try again.');
  await press('OK');
  expect(await sent('news/add-category', 'message/message-update')).toEqual([]);
  fireEvent(screen.getByPlaceholderText("Type a category's name"), 'submitEditing');
  await waitFor(() => expect(openedScreen().name).toBe('ADD_INFORMATION'));
  expect(await sent('news/add-category')).toHaveLength(1);
});

test('a reader confirms once, and what they have read, and comments; a failed load can be tried again', async () => {
  const menu = { id: 1, filename: 'Thực đơn cũ.pdf', url: 'https://files.example/1.pdf' };
  await service.next('GET file/list', { body: { data: { items: [menu] } } });
  await service.next('GET message/detail', { lose: 'request' });
  await start({ client_role: 'EMPLOYEE' });
  act(() =>
    gotoRoute('INFORMATION_DETAIL', { data: { id: 900 } } satisfies ScreenProps['INFORMATION_DETAIL']),
  );
  await press('Retry');
  await screen.findByText(menu.filename);
  await press('Confirm this was seen', 'checkbox');
  await screen.findByText(/Somebody else has changed this in the meantime/);
  await press('OK');
  await waitFor(() => expect(screen.queryByText(menu.filename)).not.toBeOnTheScreen());
  await postRequest('message/message-update', { id: 900, is_pin: 0, title: 'Giờ làm mới', message: '7:00' });
  await press('Confirm this was seen', 'checkbox');
  await screen.findByText(/Somebody else has changed this in the meantime/);
  await press('OK');
  await screen.findByText('Giờ làm mới');
  await press('Confirm this was seen', 'checkbox');
  const confirmed = await screen.findByRole('checkbox', { name: 'You have confirmed this information' });
  expect(confirmed).toBeDisabled();
  expect(screen.queryByRole('button', { name: 'More' })).toBeNull();
  fireEvent.changeText(screen.getByPlaceholderText('Write a comment'), 'Đẹp quá');
  await press('Send');
  await screen.findByText('Đẹp quá');
  expect(await sent('message/confirm')).toHaveLength(1);
});

test('older comments load at the end of a post, and at once where the latest entries are only changes', async () => {
  const pageOf = (id: number, type = 'comment') => ({
    body: {
      error_code: 0,
      data: {
        items: [{ id, type, content: `Bình luận ${id}` }],
        meta: { current_page: 4 - id, total_pages: 3 },
      },
    },
  });
  await service.next('GET comment/list', pageOf(3, 'activity'));
  await service.next('GET comment/list', pageOf(2));
  await start();
  act(() => gotoRoute('INFORMATION_DETAIL', { data: { id: 900 } }));
  await screen.findByText('Bình luận 2');
  await service.next('GET comment/list', pageOf(1));
  const end = {
    contentOffset: { y: 200 },
    contentSize: { height: 1000 },
    layoutMeasurement: { height: 800 },
  };
  fireEvent.scroll(screen.getByText('Bình luận 2'), { nativeEvent: end });
  await screen.findByText('Bình luận 1');
});
