import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { openNotification } from '@/services/navigation/openNotification';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { openedScreen } from '../../../../tests/startApp';

jest.mock('@/platform/files/fileSize', () => jest.requireActual('@/platform/files/fileSize.web'));
jest.mock('@/platform/files/formData', () => jest.requireActual('@/platform/files/formData.web'));
jest.mock('@/platform/files/documentPicker', () => ({
  pickDocument: async () => ({ path: 'data:,menu', filename: 'Thực đơn.pdf', mime: '', size: 4 }),
}));

const { service, openAs } = prepareApp('LIST_RULES', 'RULE_DETAIL', 'ADD_RULE');
const openList = () => gotoRoute('LIST_RULES');

test('a manager changes one rule and deletes another, and the list follows', async () => {
  await openAs('manager', openList);
  await press(/^24\. /);
  await press('More');
  await press('Edit');
  fireEvent.changeText(screen.getByLabelText('Title'), 'Vệ sinh');
  await press('Send');
  await screen.findByRole('heading', { name: 'Vệ sinh' });
  await press('Back');
  await screen.findByRole('button', { name: /^Vệ sinh/ });

  await press(/^25\. /);
  await press('More');
  await press('Delete');
  expect(screen.getByText('Do you want to delete this rule?')).toBeOnTheScreen();
  await press('Agree');
  await waitFor(() => expect(openedScreen().name).toBe('LIST_RULES'));
  expect(screen.queryByRole('button', { name: /^25\. / })).toBeNull();
});

test('a notification opens a rule, which an employee only reads', async () => {
  await service.next('GET news/detail', { lose: 'request' });
  await openAs('employee', () =>
    openNotification({ activity: 'RULE_DETAIL', data: { id: 844, title: 'x' } }),
  );
  expect(openedScreen()).toEqual({ name: 'RULE_DETAIL', props: { id: 844 } });
  await press('Retry');
  await screen.findByRole('heading', { name: /^24\. / });
  expect(screen.queryByRole('button', { name: 'More' })).toBeNull();
});

test.each([
  ['leadsBranch', 0],
  ['manager', 2],
] as const)('without rules, %s finds %d ways to add one', async (who, ways) => {
  await service.next('GET news/list-news', { body: { data: { items: [], meta: { total_pages: 0 } } } });
  await openAs(who, openList);
  await screen.findByText('No rules');
  expect(screen.queryAllByRole('button', { name: 'Add' })).toHaveLength(ways);
});

test('a rule goes out with the files that are left, or without any if none has changed', async () => {
  await openAs('manager', () => gotoRoute('RULE_DETAIL', { id: 845 }));
  const changeRule = async (change?: () => Promise<void>) => {
    await press('More');
    await press('Edit');
    await change?.();
    await press('Send');
    await waitFor(() => expect(openedScreen().name).toBe('RULE_DETAIL'));
    const sent = (await service.calls('POST news/update-news')).at(-1);
    return sent?.fields.filter(([name]) => !/title|summary|description/.test(name));
  };
  expect(await changeRule()).toEqual([
    ['id', '845'],
    ['status', '1'],
  ]);
  expect(await changeRule(() => press('Remove noi-quy.pdf'))).toEqual([
    ['image_0', '702'],
    ['files[]', 'image_0'],
    ['id', '845'],
    ['status', '1'],
  ]);
  const attach = async () => {
    await press('Add: Attachments');
    await press('Documents');
    await screen.findByText('Thực đơn.pdf');
    await service.next('POST news/update-news', { lose: 'reply' });
    await press('Send');
    await screen.findByText(/^The internet connection/);
  };
  const files = (await changeRule(attach))?.filter(([name]) => name === 'files[]');
  expect(files).toHaveLength(2);
});

test.each([
  ['a cover', [/^Remove svg/]],
  ['all files', ['Remove noi-quy.pdf', 'Remove cua-hang.png']],
])('who removes %s is told that nothing of it has gone', async (_, names) => {
  await openAs('manager', () => gotoRoute('RULE_DETAIL', { id: 845 }));
  await press('More');
  await press('Edit');
  for (const name of names) await press(name);
  await press('Send');
  await screen.findByText(/^Saved, but what you removed is still there/);
  await waitFor(() => expect(openedScreen().name).toBe('RULE_DETAIL'));
});

test('a rule with nothing in it stays where it is, and one with only a summary goes out', async () => {
  await openAs('manager', () => gotoRoute('ADD_RULE'));
  fireEvent.changeText(screen.getByLabelText('Title'), ' ');
  await press('Send');
  await screen.findByText('Please fill this in');
  fireEvent.changeText(screen.getByLabelText('Summary'), 'Giữ quầy sạch');
  await press('Send');
  await waitFor(() => expect(openedScreen().name).toBe('TAB_INOUT_SHIFT'));
  expect(await service.calls('POST news/add-news')).toHaveLength(1);
});

test('a rule that was deleted is told as gone, not as a failure', async () => {
  await openAs('employee', () => openNotification({ activity: 'RULE_DETAIL', data: { id: 1 } }));
  await screen.findByText('This is no longer there.');
  expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
});
