import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { returnToApp } from '../../../../tests/returnToApp';
import { openedScreen } from '../../../../tests/startApp';
import { setWallClock } from '../../../../tests/wallClock';

const SAVE = 'POST kpi/update-kpi-import';
const { service, start } = prepareApp('KPI_LIST', 'KPI_DETAIL', 'KPI_DETAIL_RESULT');
async function openResult(isResult: boolean, name: RegExp) {
  await start();
  act(() => gotoRoute('KPI_LIST', { isResult }));
  await press(name);
}
const change = async (label: RegExp, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);
const sentValues = async () =>
  (await service.calls(SAVE)).map(({ fields }) => Object.fromEntries(fields).value);

test('the newest text is saved last, however slow the service is', async () => {
  await openResult(false, /^Doanh số và phục vụ/);
  await service.next(SAVE, { delay: 1500 });
  await change(/^Lượt khách/, '1');
  await waitFor(async () => expect(await sentValues()).toEqual(['1']));
  await change(/^Lượt khách/, '12');
  await change(/^Lượt khách/, '123456789012');
  // Longer than the pause after the last key, but the first answer has not come.
  await act(() => new Promise(resolve => setTimeout(resolve, 700)));
  expect(await sentValues()).toEqual(['1']);
  await waitFor(async () => expect(await sentValues()).toEqual(['1', '12']));
});

test('scores go to the day that the page names, however long it stays open', async () => {
  const evening = Date.parse('2027-01-05T23:50:00+07:00');
  setWallClock(evening);
  await openResult(false, /^Chấm hằng ngày/);
  await change(/^Lượt khách/, '12');
  await waitFor(async () => expect(await sentValues()).toEqual(['12']));
  setWallClock(evening + 9 * 3_600_000);
  act(() => returnToApp());
  await press('Lê Gia Châu', 'tab');
  await change(/^Lượt khách/, '13');
  await waitFor(async () => expect(await sentValues()).toEqual(['12', '13']));
  expect(screen.getByText('05/01/2027')).toBeOnTheScreen();
  await press('Back');
  await press(/^Chấm hằng ngày/);
  await screen.findByText('06/01/2027');
  await change(/^Lượt khách/, '15');
  await waitFor(async () => expect(await sentValues()).toEqual(['12', '13', '15']));
  const days = (await service.calls(SAVE)).map(({ fields }) => Object.fromEntries(fields).date);
  expect(days).toEqual(['2027-01-05', '2027-01-05', '2027-01-06']);
});

test('the score of a colleague is only replaced after a question', async () => {
  await openResult(false, /^Doanh số và phục vụ/);
  await change(/^Lượt khách/, '25');
  await waitFor(async () => expect(await sentValues()).toEqual(['25']));
  const [{ fields = [] } = {}] = await service.calls(SAVE);
  const theirs = { ...Object.fromEntries(fields), value: '300' };
  const askAgain = async () => {
    await service.postAs('leadsBranch', 'kpi/update-kpi-import', theirs);
    await change(/^Lượt khách/, '250');
    await screen.findByText(/Trần Thu Bình: Lượt khách: 300\s+Yours: 250$/);
  };
  await askAgain();
  await press('Keep theirs');
  await waitFor(() => expect(screen.getByLabelText(/^Lượt khách/)).toHaveDisplayValue('300'));
  await change(/^Lượt khách/, '310');
  await waitFor(async () => expect(await sentValues()).toEqual(['25', '300', '310']));
  await askAgain();
  await press('Replace');
  await waitFor(async () => expect(await sentValues()).toEqual(['25', '300', '310', '300', '250']));
});

test('a value that is not saved says so, and can be sent again', async () => {
  await openResult(false, /^Doanh số và phục vụ/);
  await service.next(SAVE, { body: { error_code: 5, message: 'Vượt quá mục tiêu' } });
  await change(/^Lượt khách/, '70');
  await screen.findByText('Vượt quá mục tiêu');
  await press('Retry');
  await waitFor(() => expect(screen.queryByText('Vượt quá mục tiêu')).not.toBeOnTheScreen());
  expect(await sentValues()).toEqual(['70', '70']);
});

test('the page only closes once all values are saved, or people know which ones are not', async () => {
  await openResult(false, /^Doanh số và phục vụ/);
  await service.next(SAVE, { lose: 'request', times: 4 });
  await change(/^Lượt khách/, '80');
  await screen.findByText('Retry');
  await press('Lê Gia Châu', 'tab');
  await change(/^Lượt khách/, '90');
  await screen.findByText('Retry');
  await press('Back');
  await screen.findByText(/: Trần Thu Bình: Lượt khách Lê Gia Châu: Lượt khách$/);
  await press('Keep editing');
  expect(openedScreen().name).toBe('KPI_DETAIL');
  await change(/^Lượt khách/, '95');
  await press('Back');
  await waitFor(() => expect(openedScreen().name).toBe('KPI_LIST'));
  expect(await sentValues()).toEqual(['80', '90', '80', '90', '80', '95']);
});

test('a value that came with many digits can be made shorter', async () => {
  const kpi = { code: 'guests', name: 'Lượt khách' };
  const imports = { sales_guests: { id: 1, value: '1250000.000000' } };
  await service.next('GET kpi/list-kpi-imports', {
    body: {
      data: { kpi_template: { criteria: [{ code: 'sales', kpis: [kpi] }] }, employees: [{ imports }] },
    },
  });
  await openResult(false, /^Doanh số và phục vụ/);
  fireEvent(await screen.findByLabelText(/^Lượt khách/), 'focus');
  await change(/^Lượt khách/, '1250000.00000');
  expect(screen.getByLabelText(/^Lượt khách/)).toHaveDisplayValue('1250000.00000');
  await waitFor(async () => expect(await sentValues()).toEqual(['1250000.00000']));
});

test('a value may be below 0, and is gone with its digits', async () => {
  await openResult(false, /^Doanh số và phục vụ/);
  fireEvent(await screen.findByLabelText(/^Lượt khách/), 'focus');
  await change(/^Lượt khách/, '-');
  await change(/^Lượt khách/, '-2,5');
  await waitFor(async () => expect(await sentValues()).toEqual(['-2.5']));
  await change(/^Lượt khách/, '-');
  await waitFor(async () => expect(await sentValues()).toEqual(['-2.5', '']));
});

test('employees read what was entered for them with its decimals', async () => {
  const kpis = [{ code: 'rating', name: 'Điểm' }];
  const entry = { target: 4.75, sum_accessor_values: { 7: { value: '1234.5' } } };
  await service.next('GET kpi/detail-kpi-result', {
    body: {
      data: {
        kpi_template: { criteria: [{ code: 'service', name: '', kpis }], accessors: [{ id: 7, name: 'An' }] },
        employees: [{ imports: { service: { rating: entry } } }],
      },
    },
  });
  await openResult(true, /^Doanh số và phục vụ/);
  await screen.findByText('4.75');
  expect(screen.getByText('1,234.5')).toBeOnTheScreen();
});

test('a confirmed result can’t be scored, and shows the groups of a criterion to its employee', async () => {
  await openResult(false, /^Đánh giá cuối năm/);
  expect(await screen.findByLabelText(/^Lượt khách/)).toBeDisabled();
  act(() => gotoRoute('pop'));
  act(() => gotoRoute('KPI_LIST', { isResult: true }));
  await press(/^Đánh giá cuối năm/);
  await press('Đội nhóm', 'tab');
  await press('Kết quả chung (50%)', 'tab');
  expect(screen.getByRole('heading', { name: 'Lượt khách (30%)' })).toBeOnTheScreen();
});
