import { act, screen } from '@testing-library/react-native';
import { loadScreen, navigation } from '@/platform/navigation';
import { openNotification } from '@/services/navigation/openNotification';
import { prepareApp } from '../../tests/prepareApp';
import { openedScreen } from '../../tests/startApp';
import { screens } from './screens';

const { start } = prepareApp();

/** These load something that only a device has: a map, or a page of the web. */
const onDevices = ['ACTIVE_EMPLOYEE_MAP', 'TERM_OF_USE'];

/** Opens each screen by a notification with this content, and names those that then show a failure. */
async function findFailures(data: object, activities: readonly string[], waitMs = 100) {
  const failed: string[] = [];
  for (const activity of activities) {
    await loadScreen(activity);
    act(() => void openNotification({ activity, data: { ...data } }));
    if (openedScreen().name !== activity) continue;
    await act(() => new Promise(settled => setTimeout(settled, waitMs)));
    if (screen.queryByText(/^(Retry|This is no longer there\.)$/)) failed.push(activity);
    act(() => void navigation.back());
  }
  return failed;
}

test.each([
  ['EMPLOYEES', {}, 'TAB_EMPLOYEES'],
  ['CALENDAR', {}, 'TAB_CALENDAR'],
  ['WORK_TASK', {}, 'WORK_TASK'],
  ['TEAM_TASK_LIST', { bundle: { id: 701 } }, 'TEAM_TASK_LIST'],
  ['KPI_DETAIL_RESULT', { id: 1 }, 'KPI_DETAIL_RESULT'],
  ['DETAIL_IN_OUT_HISTORY', { data: { id: 1, time: '2027-01-02 07:00:00' } }, 'DETAIL_IN_OUT_HISTORY'],
])('a notification that names %s opens it', async (activity, data, name) => {
  await start();
  await loadScreen(name);
  act(() => void openNotification({ activity, data }));
  expect(openedScreen().name).toBe(name);
});

test('a notification without its fields opens no screen that fails for lack of them', async () => {
  await start();
  expect(await findFailures({ id: 404 }, ['RULE_DETAIL'], 2000)).toEqual(['RULE_DETAIL']);
  const all = Object.keys(screens).filter(id => !onDevices.includes(id));
  expect(await findFailures({}, all)).toEqual([]);
}, 120_000);
