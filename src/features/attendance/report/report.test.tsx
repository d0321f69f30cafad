import { act, screen } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { returnToApp } from '../../../../tests/returnToApp';
import { setWallClock } from '../../../../tests/wallClock';

const { service, start } = prepareApp(
  'EMPLOYEE_REPORT',
  'EMPLOYEE_REPORT_DETAIL',
  'SHIFT_INFO',
  'LEAVE_DAY_LEFT',
);

const forgotten = {
  shift_id: 102,
  employee_shift_id: '100001',
  name: 'Ca chiều',
  checkin_time: '2026-12-31 11:58:00',
  checkout_time: '',
  timezone: 'Asia/Tokyo',
};

test('a forgotten clock-out leads from its counter to the shift', async () => {
  const info = [{ SOLAN_QUENCHECKOUT: { name: 'Quên ra ca', value: 1, is_detail: 1 } }];
  await start();
  await service.next('GET report/get-employee-report', { lose: 'request' });
  await service.next('GET report/get-employee-report', { body: { data: { info } } });
  await service.next('GET report/get-employee-report', {
    body: { data: [{ title: '2026-12-31', data: [forgotten] }] },
  });
  act(() => gotoRoute('EMPLOYEE_REPORT', { user: { id: 5001, name: 'An' } }));
  await press('Retry');
  await press(/^Quên ra ca/);
  await screen.findByText('13:58 - --:--');
  const { query } = (await service.calls('GET report/get-employee-report')).at(-1) ?? {};
  expect(query).toMatchObject({ user_id: '5001', SOLAN_QUENCHECKOUT: '1' });
  await press(/^Ca chiều/);
  await screen.findByText('SHIFT INFORMATION');
});

test('who comes back after New Year finds the leave that is left of the new year, under its name', async () => {
  const LEFT = 'GET onleave/get-employee-day-left';
  const left = (day_left: number) => ({
    body: { data: [{ id: 1, onleave_type: { name: 'Phép năm' }, day_left }] },
  });
  const evening = Date.parse('2026-12-31T22:00:00+07:00');
  setWallClock(evening);
  await start();
  await service.next(LEFT, left(1.5));
  act(() => gotoRoute('LEAVE_DAY_LEFT'));
  await screen.findByText('1.5');
  screen.getByRole('heading', { name: '2026' });
  await service.next(LEFT, left(12));
  setWallClock(evening + 10 * 3_600_000);
  act(returnToApp);
  await screen.findByText('12');
  screen.getByRole('heading', { name: '2027' });
  expect((await service.calls(LEFT)).map(({ query }) => query.year)).toEqual(['2026', '2027']);
});
