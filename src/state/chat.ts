import type { AppAction } from './actions';
import type { Employee } from './employeeRecords';
import { action, slice } from './family';
import type { Id } from './records';
import type { RootState } from './rootReducer';

type Contact = Employee & { readonly username: string };
type Contacts = Readonly<Record<string, Contact>>;

export const chatActions = {
  /** Selects the contact, or deselects it if it is already selected. */
  selectContact: action('SELECT_CONTACT', (payload: Contact) => ({ payload })),
  resetSelectedContacts: action('RESET_SELECTED_CONTACTS'),
  createGroup: action(
    'CREATE_GROUP',
    (selectedContacts: Contacts, groupname?: string, usersOfRoom: readonly Employee[] | null = null) => ({
      selectedContacts,
      groupname,
      usersOfRoom,
    }),
  ),
  addUsersToRoomRequest: action(
    'ADD_USERS_TO_ROOM_REQUEST',
    (payload: { readonly rid: Id; readonly contacts: Contacts }) => ({ payload }),
  ),
  gotochatDetail: action('GO_DETAIL', (config: { readonly room?: { readonly rid: Id } } = {}) => ({
    config,
  })),
  forwardMessages: action('FORWARD_MESSAGES', (msgs: readonly unknown[], dest: unknown) => ({ msgs, dest })),
};

interface ChatState {
  /** Keyed by username. */
  readonly selectedContacts?: Contacts;
}

const initial: ChatState = {};

export const chat = slice<AppAction>()(initial, {
  SELECT_CONTACT: ({ selectedContacts = {} }, { payload }) => {
    const { [payload.username]: chosen, ...others } = selectedContacts;
    return { selectedContacts: chosen ? others : { ...others, [payload.username]: payload } };
  },
  RESET_SELECTED_CONTACTS: () => ({ selectedContacts: {} }),
  LOGOUT_SUCCESS: () => initial,
});

export const chatSelectors = {
  getSelectedContacts: (state: RootState) => state.chat.selectedContacts,
};
