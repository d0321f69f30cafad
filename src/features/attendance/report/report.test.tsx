import { act, screen } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';

const { service, start } = prepareApp('EMPLOYEE_REPORT', 'EMPLOYEE_REPORT_DETAIL', 'SHIFT_INFO');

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
