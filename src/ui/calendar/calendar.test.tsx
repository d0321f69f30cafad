/*
 * Checks `periodAround` on its own with a table of dates, then the whole path of a choice: from a
 * press on the bar, through the dialog in the overlays, back to `onChoose`. The store and the
 * overlays are real, so the bar and the dialog meet as they do in the app.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { getShown, registerLoaded } from '@/platform/navigation';
import { Overlays } from '@/platform/navigation/Overlays';
import { dayjs } from '@/services/dates/dayjs';
import { rootReducer } from '@/state';
import { frames } from '../frames';
import { DateRangeBar } from './DateRangeBar';
import PeriodModal from './PeriodModal';
import { periodAround } from './period';

// The same name that `choosePeriod` asks for.
registerLoaded('PERIOD', PeriodModal);

// Columns: title, today, unit, last day, expected period. Where the last day is undefined, today
// takes its place. The month case falls in a leap year, hence the 29th.
test.each([
  ['on its first day, a Sunday', '2026-11-01', 'week', undefined, ['2026-11-01', '2026-11-01']],
  ['never after today', '2026-12-30', 'week', undefined, ['2026-12-27', '2026-12-30']],
  ['over the year', '2026-12-30', 'week', '2027-06-30', ['2026-12-27', '2027-01-02']],
  ['never after the last day', '2026-12-30', 'week', '2027-01-01', ['2026-12-27', '2027-01-01']],
  ['whole', '2028-02-10', 'month', '2028-03-31', ['2028-02-01', '2028-02-29']],
] as const)('the period around today goes %s', (_, today, unit, lastDay, period) => {
  expect(periodAround(dayjs(today), unit, lastDay)).toEqual(period);
});

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * Returns the mock that receives the chosen period. `props` come last, so a test can replace the
 * defaults.
 */
function renderBar(props: Partial<Parameters<typeof DateRangeBar>[0]> = {}) {
  const onChoose = jest.fn();
  render(
    <Provider store={createStore(rootReducer)}>
      <DateRangeBar period={['2026-08-03', '2026-08-05']} onChoose={onChoose} {...props} />
      <Overlays frames={frames} />
    </Provider>,
  );
  return onChoose;
}

test("a period over a month's end is tapped day by day, and begins anew with an earlier one", async () => {
  const chosen = renderBar();
  press('03.08 - 05.08');
  expect(screen.getByRole('button', { name: /August 4/, selected: true })).toBeOnTheScreen();

  // The 30th starts a period. The 28th is earlier, so it becomes the new start instead of an end,
  // and the start outlives the turn to the next month.
  press(/August 30/);
  press(/August 28/);
  press('Next month');
  // The comma keeps September 20 to 29 from matching.
  press(/September 2,/);
  // The nesting stands for one call with one argument, the period, so a premature answer would
  // fail here too.
  await waitFor(() => expect(chosen.mock.calls).toEqual([[['2026-08-28', '2026-09-02']]]));
  expect(getShown().overlays).toEqual([]);
});

test('a single day is chosen by one tap, within the limits only', async () => {
  const chosen = renderBar({ selectOneDate: true, minDate: '2026-08-02', maxDate: '2026-08-20' });
  press('03.08 - 05.08');
  expect(screen.queryByText('This week')).toBeNull();
  for (const day of [/August 1,/, /August 21/]) {
    expect(screen.getByRole('button', { name: day })).toBeDisabled();
    // Pressed although disabled: the final check on the calls proves that neither day was
    // answered.
    press(day);
  }
  // The last allowed day itself can still be chosen.
  press(/August 20/);
  await waitFor(() => expect(chosen.mock.calls).toEqual([[['2026-08-20', '2026-08-20']]]));
});
