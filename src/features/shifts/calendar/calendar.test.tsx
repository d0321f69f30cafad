import { screen } from '@testing-library/react-native';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { setWallClock } from '../../../../tests/wallClock';

const { service, start } = prepareApp('TAB_CALENDAR', 'PICKER');
const monthsAsked = async () =>
  (await service.calls('GET calendar/onleave')).map(({ query }) => `${query.year}-${query.month}`);

test('a week over New Year shows the events of both months, each read once', async () => {
  setWallClock(Date.parse('2027-01-01T03:00:00Z'));
  await start();
  await service.next('GET calendar/birthday', { status: 500 });
  await press('Calendar', 'tab');
  await press('Retry');
  await screen.findByText('Fri, 01 Jan');
  await press('Type');
  await press('Week', 'radio');
  await screen.findByText('Week 53');
  await screen.findByText('Mon, 28 Dec');
  await press('Week 1');
  await screen.findByText('Mon, 04 Jan');
  await press('Week 53');
  await screen.findByText('Mon, 28 Dec');
  expect((await monthsAsked()).sort()).toEqual(['2026-12', '2026-12', '2027-1', '2027-1']);
});
