import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { refresh } from '@/records/refresh';
import { dayjs } from '@/services/dates/dayjs';
import { getStore } from '@/services/store';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { returnToApp } from '../../../../tests/returnToApp';
import { setWallClock } from '../../../../tests/wallClock';
import { MonthDay } from './MonthDay';

const { service, start } = prepareApp('TAB_CALENDAR', 'PICKER', 'PERIOD');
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

test('whoever comes back finds the leave that was approved meanwhile', async () => {
  setWallClock(Date.parse('2027-01-05T03:00:00Z'));
  await start();
  await press('Calendar', 'tab');
  await screen.findByText('Tue, 05 Jan');
  const approved = { user_id: 1, name: 'Lý Mai', from_date: '2027-01-05', to_date: '2027-01-05' };
  await service.next('GET calendar/onleave', { body: { data: { items: [{ data: [approved] }] } } });
  act(refresh);
  await screen.findByText('Lý Mai');
});

test('a new day shows itself to who comes back to the last one, and takes nobody out of the month that they look at', async () => {
  const evening = Date.parse('2027-01-31T22:00:00+07:00');
  const comeBackAfter = (hours: number) => {
    setWallClock(evening + hours * 3_600_000);
    act(returnToApp);
  };
  setWallClock(evening);
  await start();
  await press('Calendar', 'tab');
  await screen.findByText('Sun, 31 Jan');
  comeBackAfter(10);
  await screen.findByText('Mon, 01 Feb');
  await press('Type');
  await press('Month', 'radio');
  comeBackAfter(34);
  screen.getByText('February 2027');
});

test('a far week takes one choice', async () => {
  setWallClock(Date.parse('2027-01-01T03:00:00Z'));
  await start();
  await press('Calendar', 'tab');
  await press('Type');
  await press('Week', 'radio');
  await press('Week 53');
  await press('Next month');
  await press('Next month');
  await press('Sunday, February 21, 2027');
  await screen.findByText('Mon, 15 Feb');
  await press('Week 7');
  await press('Sunday, February 7, 2027');
  await screen.findByText('Mon, 01 Feb');
});

test('a day on which hundreds are away tells how many, and reads out only the first names', async () => {
  await start();
  const events = Array.from(
    { length: 150 },
    (_, at) => ({ eventType: 'onleave', name: `Người ${at}` }) as const,
  );
  const day = {
    date: dayjs.utc('2027-01-20'),
    events,
    isLoading: false,
    isCurrent: false,
    isInColumn: false,
  };
  render(
    <Provider store={getStore()}>
      <MonthDay {...day} height={100} onPress={() => {}} />
    </Provider>,
  );
  const drawn = screen.getByRole('button', { name: /January 20.*: Người 0, .*Người 9, 140 more$/ });
  expect(drawn).toHaveTextContent(/\+148$/);
});
