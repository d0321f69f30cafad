import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getShown, registerLoaded } from '@/platform/navigation';
import { gotoRoute } from '@/services/navigation';
import { showSpinner } from '@/services/notices/overlays';
import { getStore } from '@/services/store';
import { actions } from '@/state';
import { pressTwice, settle, useDialogHost } from '../../../tests/dialogHost';
import { useStandIn } from '../../../tests/standIn';
import InputInfoModal from './screens/InputInfoModal';
import InputPasswordModal from './security/InputPasswordModal';

const service = useStandIn();
useDialogHost();
registerLoaded('SPINNER', () => null);
registerLoaded('MODAL_INPUT_INFO', InputInfoModal);
registerLoaded('INPUT_PASSWORD_MODAL', InputPasswordModal);

const expectClosed = () => expect(getShown().entries).toHaveLength(2);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

async function open(show: () => void) {
  act(show);
  await settle();
}

/** Reads an alert and closes it. */
async function readAlert(text: string) {
  await screen.findByText(text);
  press('OK');
  expect(screen.queryByText(text)).toBeNull();
}

describe('the questions', () => {
  const onFinish = jest.fn();
  const email = { key: 'email', label: 'Your email', disabled: true, defaultValue: 'an@example.com' };
  const name = { key: 'fullname', label: 'Your name', placeholder: 'Full name', required: true };
  const phone = { key: 'phone', label: 'Your phone', placeholder: 'Phone', type: 'phone-pad' } as const;

  beforeEach(async () => {
    onFinish.mockReset();
    await open(showSpinner);
    await open(() => gotoRoute('MODAL_INPUT_INFO', { inputArray: [email, name, phone], onFinish }));
  });

  test('come one by one, and the answers together, once', async () => {
    expect(getShown().overlays).toEqual([]);
    press('Next');
    press('Next');
    type('Full name', 'Nguyễn An');
    fireEvent(screen.getByLabelText('Full name'), 'submitEditing');
    type('Phone', '0901 234 567');
    pressTwice('Next');
    expect(onFinish.mock.calls).toEqual([
      [{ email: 'an@example.com', fullname: 'Nguyễn An', phone: '0901234567', phone_code: '84' }],
    ]);
    expectClosed();
  });

  test('a number of an earlier try is only looked at where it can be changed', async () => {
    const earlier = { ...phone, defaultValue: '15551234' };
    await open(() => gotoRoute('MODAL_INPUT_INFO', { inputArray: [email, earlier], onFinish }));
    press('Next');
    expect(screen.getByLabelText('Phone')).toHaveProp('value', '15551234');
    press('Next');
    await readAlert('This is not a valid phone number.');
  });

  test.each([
    ['84', false],
    ['1', true],
  ])('with dial code %s a short phone number is enough: %s', async (dialCode, isEnough) => {
    act(() => void getStore().dispatch(actions.setDialCode(dialCode)));
    press('Next');
    type('Full name', 'An');
    press('Next');
    type('Phone', '090123456');
    press('Next');
    if (isEnough) return expectClosed();
    await readAlert('This is not a valid phone number.');
    expect(screen.getByLabelText('Phone')).toHaveProp('value', '090123456');
    expect(onFinish).not.toHaveBeenCalled();
  });
});

describe('the password', () => {
  const callbackCreate = jest.fn();
  const show = (email: string, email_exists = false) =>
    open(() => gotoRoute('INPUT_PASSWORD_MODAL', { email, email_exists, callbackCreate }));
  function fill(password: string, repeated = password, old?: string) {
    if (old) type('Old password', old);
    type('New password', password);
    type('Re-enter password', repeated);
  }
  beforeEach(() => callbackCreate.mockReset());

  test.each([
    ['', '', 'Please fill in all fields.'],
    ['12345', '12345', 'New password invalid'],
    ['123456', '123465', 'Re-entered password incorrect'],
  ])('"%s", repeated as "%s", is not sent', async (password, repeated, problem) => {
    await show('new@company.vn');
    fill(password, repeated);
    press('Create');
    await readAlert(problem);
    expect(await service.calls()).toEqual([]);
  });

  test('is created, and changed with the old one only', async () => {
    await show('new@company.vn');
    fill('secret1');
    pressTwice('Create');
    await readAlert('Password created');
    expect(callbackCreate).toHaveBeenCalledTimes(1);
    expectClosed();

    await show('new@company.vn', true);
    fill('secret2', 'secret2', 'secret9');
    press('Change');
    await readAlert('Old password incorrect');
    type('Old password', 'secret1');
    press('Change');
    await readAlert('Password updated');
    expectClosed();
  });

  test('that exists already is told as such, and can be changed', async () => {
    await show('an@example.com');
    fill('secret1');
    press('Create');
    await readAlert('This email has a password already. You can change it here.');
    expect(callbackCreate).not.toHaveBeenCalled();
    type('Old password', 'Password1');
    press('Change');
    await readAlert('Password updated');
  });

  test.each([
    ['refused', { status: 400, body: { error: { message: 'WEAK_PASSWORD : Too weak' } } }, /Too weak/],
    ['lost', { lose: 'reply' }, /not known whether/],
  ] as const)('whose update is %s stays typed, and the button is free again', async (_, reply, told) => {
    await service.next('POST /v1/accounts:update', reply);
    await show('an@example.com', true);
    fill('secret1', 'secret1', 'Password1');
    press('Change');
    expect(screen.getByRole('button', { name: 'Change' })).toBeBusy();
    await screen.findByText(told);
    press('OK');
    await waitFor(() => expect(screen.getByRole('button', { name: 'Change' })).toBeEnabled());
    expect(screen.getByLabelText('New password')).toHaveProp('value', 'secret1');
  });
});
