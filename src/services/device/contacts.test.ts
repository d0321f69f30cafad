import { getShown, registerLoaded } from '@/platform/navigation';
import { getAllContacts } from './contacts';

const mockPhone = { held: {}, asked: {}, contacts: [] as object[] };
jest.mock('expo-contacts', () => ({
  Contact: { getAllDetails: async () => mockPhone.contacts },
  ContactField: {},
  getPermissionsAsync: async () => mockPhone.held,
  requestPermissionsAsync: async () => mockPhone.asked,
}));

const allowed = { granted: true, canAskAgain: true };
const unasked = { granted: false, canAskAgain: true };
const refused = { granted: false, canAskAgain: false };

registerLoaded('CUSTOM_CONFIRM_MODAL', () => null);

test('contacts with a name and a phone number or an e-mail address are listed', async () => {
  Object.assign(mockPhone, {
    held: allowed,
    contacts: [
      { id: '1', fullName: 'Lan', phones: [{ number: '0901' }, { number: '0902' }], emails: [] },
      {
        id: '2',
        givenName: 'Minh',
        familyName: 'Trần',
        phones: [{ number: '0903' }],
        emails: [{ address: 'm@example.com' }],
      },
      { id: '3', phones: [{ number: '0904' }] },
      { id: '4', fullName: 'Nobody', phones: [{}] },
    ],
  });
  expect(await getAllContacts()).toEqual([
    {
      id: '1',
      name: 'Lan',
      infos: [
        { key: 'phone', value: '0901' },
        { key: 'phone', value: '0902' },
      ],
      need_select: true,
    },
    {
      id: '2',
      name: 'Minh Trần',
      infos: [
        { key: 'phone', value: '0903' },
        { key: 'email', value: 'm@example.com' },
      ],
      need_select: false,
    },
  ]);
});

test.each([
  ['now', unasked],
  ['earlier', refused],
])('a user who has refused %s is offered the settings', async (_, held) => {
  const before = getShown().overlays.length;
  Object.assign(mockPhone, { held, asked: refused });
  await expect(getAllContacts()).rejects.toThrow();
  expect(getShown().overlays.length - before).toBe(1);
});
