import { render, screen, userEvent } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { navigation } from '@/platform/navigation';
import { type EmployeeRequest, rootReducer } from '@/state';
import { openedScreen, registerBlank } from '../../../tests/startApp';
import { RequestItem } from './RequestItem';

registerBlank('LIST', 'REQUEST_DETAIL', 'LEAVE_APPLICATION_DETAIL');
beforeEach(() => navigation.setRoot({ stack: [{ id: 'LIST', name: 'LIST' }] }));

const an = { id: 1, name: 'An' };
const correction: EmployeeRequest = {
  id: 7,
  type: 'employee-shift',
  status: 0,
  user_obj: an,
  employee_shift_obj: {
    id: 1,
    name: 'Ca đêm',
    working_day: '2024-05-01',
    start_time: '2024-05-01 22:00:00',
    end_time: '2024-05-02 06:00:00',
    checkin_time: '22:19',
    checkin_datetime: '2024-05-01 22:19:00',
  },
  checkin_time: '21:55',
  checkout_time: '06:07',
  checkout_datetime: '2024-05-02 06:07:00',
};

type Props = Parameters<typeof RequestItem>[0];
const show = (props: Props) =>
  render(<RequestItem {...props} />, {
    wrapper: ({ children }) => <Provider store={createStore(rootReducer)}>{children}</Provider>,
  });

test('a correction shows the shift with its old and new times, on the clocks of the shift', () => {
  show({ item: correction });
  screen.getByText('Clock time correction');
  screen.getByText('Ca đêm');
  screen.getByText('(01/05/2024 22:00 - 06:00 next day)');
  screen.getByText('22:19 - --:--');
  screen.getByText('21:55 - 06:07 next day');
  const inTokyo = { ...correction.employee_shift_obj, id: 1, timezone: 'Asia/Tokyo' };
  show({ item: { ...correction, employee_shift_obj: inTokyo }, inShift: true });
  screen.getByText('23:55 - 08:07');
});

test('a swap names the day of both shifts', () => {
  const days = { from_working_day: '2024-05-01', to_working_day: '2024-05-03' };
  const morning = { id: 2, name: 'Ca sáng' };
  const to = { to_user_obj: an, to_employee_shift_obj: morning };
  const swap = { id: 8, type: 'shift-change', status: 0, from_employee_shift_obj: morning };
  show({ item: { ...swap, ...to, ...days } });
  screen.getByText('(01/05/2024)');
  screen.getByText('(03/05/2024)');
});

test.each<[string, Partial<EmployeeRequest>, string | undefined]>([
  ['pending', { confirm_user_obj: an }, undefined],
  ['approved by somebody', { status: 1, confirm_user_obj: an, approver_obj: [an, an] }, 'By An'],
  ['approved by one of several', { status: 1, approver_obj: [an, an] }, 'To several people'],
  ['approved by the only approver', { status: 1, approver_obj: [an] }, 'To An'],
])('a request that is %s says by whom: %s', (_, fields, text) => {
  show({ item: { ...correction, ...fields } });
  expect(screen.queryByText(/^(By|To) /)?.props.children).toBe(text);
});

test('what each expense has cost is written as money', () => {
  const costs = [
    { name: 'Taxi', price: 150_000 },
    { name: 'Visa', price: 1_250_000 },
  ];
  show({ item: { id: 9, type: 'payment-cost', status: 0, user_obj: an, costs } });
  expect(screen.getByText('Taxi (150,000), Visa (1,250,000)')).toBeOnTheScreen();
});

test('a press opens the request or, while several are being selected, selects it', async () => {
  const onPressSelect = jest.fn();
  const item = { ...correction, type: 'onleave' };
  const { unmount } = show({ item, onPressSelect });
  await userEvent.press(screen.getByRole('button'));
  expect(openedScreen()).toEqual({ name: 'LEAVE_APPLICATION_DETAIL', props: { data: item } });
  expect(onPressSelect).not.toHaveBeenCalled();
  unmount();

  show({ item: correction, selectMode: true, selected: [{ ...correction }], onPressSelect });
  await userEvent.press(screen.getByRole('checkbox', { checked: true }));
  expect(onPressSelect).toHaveBeenCalledTimes(1);
});

test('the questions of a company may share a name, or have none, and a time that nobody has given is none', () => {
  const answers = ['Size', 'Size', undefined].map((field_name, at) => ({
    field_name,
    type: 'text',
    value_content: `Answer ${at}`,
  }));
  const type_default = [...answers, { type: 'time', value_content: '' }];
  const warn = jest.spyOn(console, 'error').mockImplementation();
  show({ item: { id: 8, type: 'uniform', status: 0, user_obj: an, custom_fields: { type_default } } });
  expect(screen.getAllByText(/^Answer/)).toHaveLength(3);
  expect(screen.queryByText(/^\d\d:\d\d$/)).toBeNull();
  expect(warn).not.toHaveBeenCalled();
  warn.mockRestore();
});
