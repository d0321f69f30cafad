/*
 * Opens the dialog for contact details through the real navigation and presses its radio buttons,
 * checking what the callback receives. One contact with two numbers and one address serves both
 * tests, once with need_select and once without.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getShown, registerLoaded } from '@/platform/navigation';
import type { ContactEntry } from '@/services/device/contacts';
import { gotoRoute } from '@/services/navigation';
import { pressTwice, settle, useDialogHost } from '../../../../tests/dialogHost';
import SelectContactModal from './SelectContactModal';

useDialogHost();
registerLoaded('SELECT_CONTACT_PHONE_EMAIL_MODAL', SelectContactModal);

const expectClosed = () => expect(getShown().entries).toHaveLength(2);

/**
 * Waits for the dialog to settle, so that its buttons can be found right afterwards.
 */
async function open(show: () => void) {
  act(show);
  await settle();
}

describe('the choice of contact details', () => {
  const contact: ContactEntry = {
    id: '1',
    name: 'An',
    need_select: true,
    infos: [
      { key: 'phone', value: '0901' },
      { key: 'phone', value: '0902' },
      { key: 'email', value: 'an@example.com' },
    ],
  };
  const onSelectCallback = jest.fn();
  const choose = (value: string) => fireEvent.press(screen.getByRole('radio', { name: value }));
  beforeEach(() => onSelectCallback.mockReset());

  test('keeps one of each kind, and needs one at least', async () => {
    await open(() => gotoRoute('SELECT_CONTACT_PHONE_EMAIL_MODAL', { item: contact, onSelectCallback }));
    choose('0901');
    // The second press on the same number deselects it, which leaves nothing chosen and OK
    // disabled.
    choose('0901');
    expect(screen.getByRole('button', { name: 'OK' })).toBeDisabled();
    // 0902 replaces 0901, as both are numbers, while the address belongs to another kind and is
    // kept beside it.
    for (const value of ['0901', '0902', 'an@example.com']) choose(value);
    pressTwice('OK');
    // The address comes first although the contact lists it last: the order is that of the
    // dialog's groups. The double press on OK must still give a single call.
    const infos = [
      { key: 'email', value: 'an@example.com' },
      { key: 'phone', value: '0902' },
    ];
    expect(onSelectCallback.mock.calls).toEqual([[{ ...contact, need_select: false, infos }]]);
    expectClosed();
  });

  test('starts with the last of each kind where nothing has to be chosen', async () => {
    // Without need_select the details are chosen in advance, and 0902 wins over 0901 because it
    // comes later.
    const item = { ...contact, need_select: false };
    await open(() => gotoRoute('SELECT_CONTACT_PHONE_EMAIL_MODAL', { item, onSelectCallback }));
    for (const name of ['0902', 'an@example.com']) expect(screen.getByRole('radio', { name })).toBeChecked();
  });
});
