import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { createCatalogue, setIntl } from '@/messages/catalogue';
import type { DateTimeWheelsProps } from '@/platform/dialogs/dateTimePicker.types';
import { navigation, registerLoaded } from '@/platform/navigation';
import { NavigationHost } from '@/platform/navigation/host';
import { setDateFormat, setTimeFormat } from '@/services/dates/formats';
import { actions, rootReducer } from '@/state';
import { setDeviceTimezone } from '../../../tests/deviceTimezone';
import { AppButton } from '../buttons/Button';
import DateTimePicker from '../dialogs/DateTimePicker';
import { frames } from '../frames';
import { FormAmount } from './FormAmount';
import { FormButton } from './FormButton';
import { FormDatePicker } from './FormDatePicker';
import { FormInput } from './FormInput';
import { FormTextArea } from './FormTextArea';
import { useChecks } from './useChecks';

let mockWheels: DateTimeWheelsProps;
jest.mock('@/platform/dialogs/dateTimePicker', () => ({
  DateTimeWheels: (wheels: DateTimeWheelsProps) => {
    mockWheels = wheels;
    return null;
  },
}));

registerLoaded('DATE_TIME_PICKER', DateTimePicker);
afterEach(() => setIntl(createCatalogue('en')));

/** Renders a form as a screen of the app in the given language. */
async function show(form: React.ReactNode, locale = 'en') {
  const store = createStore(rootReducer);
  store.dispatch(actions.setLocaleReducer(locale));
  setIntl(createCatalogue(locale));
  registerLoaded('FORM', () => form);
  navigation.setRoot({ stack: [{ id: 'FORM', name: 'FORM' }] });
  render(
    <Provider store={store}>
      <NavigationHost frames={frames} />
    </Provider>,
  );
  await act(async () => {});
}

const press = (name: string | RegExp) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));

test.each([
  ['numeric', '12,', '12.'],
  ['numeric', '1,234', '1234'],
  ['decimal-pad', '- 1 234.50', '1234.50'],
  ['default', ' Nguyễn  An, -', ' Nguyễn  An, -'],
  ['numeric', '1.500.000', '1500000'],
  ['numeric', '1.5.25kg', '1.525'],
] as const)('typing on a %s keyboard: "%s" is handed on as "%s"', (keyboardType, typed, text) => {
  const onChangeText = jest.fn();
  render(<FormInput label="Amount" keyboardType={keyboardType} onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByLabelText('Amount'), typed);
  expect(onChangeText).toHaveBeenCalledWith(text);
});

test.each([
  ['12345.5', '12,345.50', '12345.50'],
  ['12345', '12345', '1345'],
  ['12345', '12,34', '1234'],
  ['33.3333', '33.333', '33.333'],
  ['1234567', '1234567', '1234567'],
])('an amount of %s that is changed to "%s" becomes %s', (value, typed, told) => {
  const onChangeText = jest.fn();
  render(<FormAmount label="Amount" value={value} onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByLabelText('Amount'), typed);
  expect(onChangeText).toHaveBeenCalledWith(told);
});

function Sum({ unit }: { readonly unit?: string }) {
  const [sum, setSum] = useState<string>();
  return <FormAmount label="Sum" unit={unit} value={sum} onChangeText={setSum} />;
}

test.each([
  ['2,000', '2,000'],
  ['1,500,000', '1,500,000'],
  ['1.500.000', '1,500,000'],
  ['12,5', '12.5'],
  ['0,125', '0.125'],
  ['500.000', '500,000'],
  ['1.500.000,25', '1,500,000.25'],
  ['12.5', '12.5'],
])('a sum that is typed as %s shows as %s', async (typed, shown) => {
  await show(<Sum unit="₫" />);
  const field = screen.getByLabelText('Sum');
  for (const key of typed) fireEvent.changeText(field, field.props.value + key);
  expect(field.props.value).toBe(shown);
  fireEvent.changeText(field, '');
  fireEvent.changeText(field, typed);
  expect(field.props.value).toBe(shown);
});

function Reasons() {
  const [reason, setReason] = useState('');
  const { errors, check } = useChecks({ reason: !reason, amount: reason === '?' && 'Too much' });
  return (
    <>
      <FormTextArea label="Reason" required value={reason} onChangeText={setReason} error={errors.reason} />
      <FormInput label="Amount" error={errors.amount} />
      <AppButton label="Send" onPress={check} />
    </>
  );
}

test('what is wrong is told as an alert at its field, from the first attempt to send until it is right', () => {
  render(<Reasons />);
  const alerts = () => screen.queryAllByRole('alert').map(({ props }) => props.children);
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Reason'), text);
  expect(alerts()).toEqual([]);
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  expect(alerts()).toEqual(['Please fill this in']);
  type('?');
  expect(alerts()).toEqual(['Too much']);
  type('Ill');
  expect(alerts()).toEqual([]);
});

test('a disabled row takes neither text nor presses', async () => {
  const change = jest.fn();
  await show(
    <>
      <FormInput label="Name" disabled onChangeText={change} />
      <FormTextArea label="Reason" disabled onChangeText={change} />
      <FormButton label="Branch" value="Hà Nội" disabled onPress={change} />
      <FormDatePicker label="From" disabled onDateChange={change} />
    </>,
  );
  fireEvent.changeText(screen.getByLabelText('Name'), 'An');
  fireEvent.changeText(screen.getByLabelText('Reason'), 'Ill');
  for (const name of ['Branch, Hà Nội', 'From']) await press(name);
  expect(change).not.toHaveBeenCalled();
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

type DateRow = Partial<Parameters<typeof FormDatePicker>[0]>;

function LiveDate({ told, date: first = '', ...row }: DateRow & { readonly told: jest.Mock }) {
  const [date, setDate] = useState(first);
  told.mockImplementation(setDate);
  return <FormDatePicker {...row} label="When" placeholder="Choose" date={date} onDateChange={told} />;
}

interface Choice {
  readonly locale: string;
  readonly row?: DateRow;
  readonly told: string;
  readonly shown: string;
}

test.each<Choice>([
  { locale: 'en', told: '2021-09-29', shown: '29/09/2021' },
  { locale: 'vi', told: '29-09-2021', shown: '29/09/2021' },
  { locale: 'vi', row: { outputFormat: 'YYYY-MM-DD' }, told: '2021-09-29', shown: '29/09/2021' },
  { locale: 'vi', row: { mode: 'datetime' }, told: '29-09-2021 14:30:00', shown: '29/09/2021 02:30 pm' },
  { locale: 'en', row: { mode: 'time' }, told: '14:30', shown: '02:30 pm' },
])('in $locale with $row a choice is handed on as $told and shown as $shown', async choice => {
  await setDateFormat('DD/MM/YYYY');
  await setTimeFormat('hh:mm a');
  const told = jest.fn();
  await show(<LiveDate {...choice.row} told={told} />, choice.locale);
  await press('When');
  act(() => mockWheels.onChange(new Date(2021, 8, 29, 14, 30)));
  await press(/^(Done|Xong)$/);
  expect(told.mock.calls).toEqual([[choice.told]]);
  expect(screen.getByRole('button', { name: `When, ${choice.shown}` })).toBeOnTheScreen();
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test('a time at work is shown and kept that the device skips in spring', async () => {
  setDeviceTimezone('America/Los_Angeles');
  await setTimeFormat('HH:mm');
  const told = jest.fn();
  await show(<LiveDate mode="time" date="2027-03-14 02:30:00" told={told} />);
  await press('When, 02:30');
  await press('Done');
  expect(told.mock.calls).toEqual([['02:30']]);
});

test.each([
  ['en', '29-09-2021', '2021-10-02'],
  ['vi', '2021-09-29', '02-10-2021'],
])('in %s the limits %s and %s hold, and the wheels start within them', async (locale, minDate, maxDate) => {
  const told = jest.fn();
  await show(<LiveDate told={told} date="2021-10-05" minDate={minDate} maxDate={maxDate} />, locale);
  await press(/^When/);
  expect(mockWheels.minDate).toEqual(new Date(2021, 8, 29));
  expect(mockWheels.maxDate).toEqual(new Date(2021, 9, 2, 23, 59, 59, 999));
  expect(mockWheels.value).toEqual(mockWheels.maxDate);

  act(() => mockWheels.onChange(undefined));
  expect(screen.getByRole('button', { name: /^(Done|Xong)$/ })).toBeDisabled();
  await press(/^(Cancel|Hủy)$/);
  expect(told).not.toHaveBeenCalled();
});
