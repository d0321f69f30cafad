/*
 * Runs the comment field and the activity list together on one page, as a user would meet them.
 * `prepareApp` supplies `start`, which runs before each test, and a service whose next answer a
 * test can refuse, delay or lose. That answer has to be arranged before the press or the typing
 * that asks for it. The field and the list share one `activities` value, so a comment that was
 * sent can show up among the others.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { navigation, registerLoaded } from '@/platform/navigation';
import { CardPage } from '@/ui/pages/CardPage';
import { prepareApp } from '../../../tests/prepareApp';
import { press } from '../../../tests/press';
import { ActivityList } from './ActivityList';
import { CommentInput } from './CommentInput';
import type { Discussed } from './comment';
import { useActivities } from './useActivities';

jest.mock('@/platform/files/fileSize', () => jest.requireActual('@/platform/files/fileSize.web'));
jest.mock('@/platform/files/formData', () => jest.requireActual('@/platform/files/formData.web'));
// Picking a file gives this document at once, without a system dialog. Its size of 3 fits the
// three letters of content in the data path.
jest.mock('@/platform/files/documentPicker', () => ({
  pickDocument: async () => ({ path: 'data:,kho', filename: 'Kiểm kho.pdf', mime: '', size: 3 }),
}));

const { service, start } = prepareApp();
const user = userEvent.setup();
const request: Discussed = { source: 'request', id: 7980 };

registerLoaded('REQUEST', ({ componentId }: { readonly componentId: string }) => {
  const activities = useActivities(request);
  return (
    <CardPage
      componentId={componentId}
      title="Request"
      bar={<CommentInput record={request} activities={activities} />}
    >
      <ActivityList activities={activities} />
    </CardPage>
  );
});

const field = () => screen.getByLabelText(/Ask a question|Write a comment/);

// Each test starts only when the time of an earlier activity is on the screen, so the first page
// of the list has arrived by then.
beforeEach(async () => {
  await start();
  act(() => navigation.push('HOME', { id: 'REQUEST', name: 'REQUEST' }));
  await screen.findByText(/22:08/);
});

// The first attempt is refused, so `onSent` doesn't run and the draft stays. The second one
// succeeds with the same draft. The field shows the name with "@", but the list without it,
// because `toRaw` sends "{0}" and the name is filled in on reading.
test('a refused comment keeps its text, people and files until the service has it', async () => {
  await user.type(field(), 'Nhờ @bì');
  await press('Trần Thu Bình');
  await press('Attach a file');
  await service.next('POST comment/add', { body: { error_code: 1, message: 'Chưa nhận bình luận' } });
  await press('Send');
  await screen.findByText('Chưa nhận bình luận');
  await press('OK');
  expect(field()).toHaveProp('value', 'Nhờ @Trần Thu Bình ');
  await press('Send');
  await waitFor(() => expect(field()).toHaveProp('value', ''));
  expect(screen.getByText('Nhờ Trần Thu Bình ')).toBeTruthy();
  expect(screen.getAllByRole('button', { name: 'Kiểm kho.pdf' })).toHaveLength(1);
});

test('a comment whose answer was lost is found, and not sent again', async () => {
  const sent = async () => (await service.calls('POST comment/add')).length;
  await user.type(field(), 'Đã nhận\ngio%20cong.pdf');
  await service.next('POST comment/add', { lose: 'reply' });
  await press('Send');
  await waitFor(() => expect(field()).toHaveProp('value', ''));
  expect(await sent()).toBe(1);
});

// The answer for "a" takes 600 ms and comes after the one for "an". The test has to see the first
// request leave before it types "n", or the pause in `usePeople` would swallow that request.
// Waiting another 700 ms lets the late answer arrive, and it must not replace the newer list.
test('the list of people follows the latest letters, and closes after the word', async () => {
  await service.next('GET request/list-user', {
    delay: 600,
    body: { data: { items: [{ id: 1, name: 'Old' }] } },
  });
  await user.type(field(), '@a');
  await waitFor(async () =>
    expect((await service.calls()).some(({ call }) => call === 'GET request/list-user')).toBe(true),
  );
  await user.type(field(), 'n');
  await screen.findByRole('button', { name: 'Nguyễn Minh An' });
  await act(() => new Promise(resolve => setTimeout(resolve, 700)));
  expect(screen.queryByText('Old')).toBeNull();
  await user.type(field(), ' ');
  expect(screen.queryByRole('button', { name: 'Nguyễn Minh An' })).toBeNull();
});

test('who goes back while a comment is on its way still finds it if it is refused', async () => {
  await user.type(field(), 'Đã nhận');
  const refusal = { error_code: 1, message: 'Chưa nhận bình luận' };
  await service.next('POST comment/add', { delay: 500, body: refusal });
  await press('Send');
  await press('Back');
  await screen.findByText('Chưa nhận bình luận');
  await press('OK');
  expect(field()).toHaveProp('value', 'Đã nhận');
});

// Back asks first while there is text. "Keep editing" leaves the text as it was; after "Discard"
// the activities are gone, which shows that the page has closed.
test('nobody leaves a comment behind that was not sent, unless they want to', async () => {
  await user.type(field(), 'Đã nhận');
  await press('Back');
  await press('Keep editing');
  expect(field()).toHaveProp('value', 'Đã nhận');
  await press('Back');
  await press('Discard');
  expect(screen.queryByText(/22:08/)).toBeNull();
});
