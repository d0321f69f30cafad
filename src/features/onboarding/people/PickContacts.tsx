/*
 * Lets the user search the given contacts and tick those to add. Ticking opens a dialog for the
 * number and the address, and what it hands back joins picked, the list that the next screen
 * receives. The picks outlive a change of the search text and a visit to the next screen, until an
 * employee has been created.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/invitations';
import { useStored } from '@/records/stored';
import { usePages } from '@/records/usePages';
import type { ContactEntry } from '@/services/device/contacts';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { SearchBox } from '@/ui/fields/SearchBox';
import { useIntl } from '@/ui/intl';
import { fold } from '@/ui/lists/fold';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';
import { Text } from '@/ui/Text';
import { useUnsaved } from '@/ui/useUnsaved';
import { PersonRow } from './PersonRow';

/** Picks people from the phone's contacts, each with the number and the address to use. */
export default function PickContacts({ componentId, data, tabEmployeeId }: PropsOf<'SELECT_CONTACT_SCREEN'>) {
  const { formatMessage } = useIntl();
  const [text, setText] = useState('');
  const [picked, setPicked] = useState<readonly ContactEntry[]>([]);
  useUnsaved(picked.length > 0);
  // Empties the picks once employees have been created, so that coming back doesn't offer the same
  // people for sending again.
  useStored('employee', ({ how }) => how === 'created' && setPicked([]));
  // Both sides are folded, so "dang" also finds a name written with accents. An empty search text
  // is part of any name and shows everybody. Picked contacts that the search hides stay picked.
  const shown = data.filter(({ name }) => fold(name).includes(fold(text)));
  const pages = usePages({ given: shown });

  function press(contact: ContactEntry) {
    // A second press takes the contact out at once, without the dialog.
    if (picked.some(({ id }) => id === contact.id))
      return setPicked(picked.filter(({ id }) => id !== contact.id));
    gotoRoute('SELECT_CONTACT_PHONE_EMAIL_MODAL', {
      item: contact,
      // Adds to the list held at that moment, not to the picked of the render in which the dialog
      // was opened, as the callback runs later.
      onSelectCallback: chosen => setPicked(held => [...held, chosen]),
    });
  }

  const goOn = () => gotoRoute('ADD_FROM_CONTACT_SCREEN', { data: picked, tabEmployeeId });

  return (
    <ListPage
      componentId={componentId}
      title={formatMessage(Messages.select_contact)}
      buttons={picked.length ? [{ label: formatMessage(Common.next), onPress: goOn }] : []}
    >
      <View style={styles.head}>
        <SearchBox onChangeText={setText} />
        <Text look="note">{`${picked.length}/${shown.length}`}</Text>
      </View>
      <PagedList
        pages={pages}
        renderRow={contact => {
          // The row shows the details of the pick, not those of the contact, because the dialog
          // returns a copy reduced to the chosen ones. An unpicked contact shows its name alone.
          const choice = picked.find(({ id }) => id === contact.id);
          return (
            <PersonRow
              name={contact.name}
              infos={choice?.infos.map(({ value }) => value) ?? []}
              isChosen={Boolean(choice)}
              onPress={() => press(contact)}
            />
          );
        }}
      />
    </ListPage>
  );
}

const styles = StyleSheet.create({
  head: { gap: theme.space.label, padding: theme.space.page, paddingBottom: theme.space.label },
});
