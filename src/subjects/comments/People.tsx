import { ScrollView, StyleSheet } from 'react-native';
import { Messages } from '@/messages/comments';
import { KeepFocus } from '@/platform/keyboard/KeepFocus';
import { theme } from '@/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import type { Person } from './draft';

interface Props {
  readonly people: readonly Person[];
  readonly onChoose: (person: Person) => void;
}

/** Above the field, while a name is being typed. */
export const People = ({ people, onChoose }: Props) => {
  const { formatMessage } = useIntl();
  return (
    <KeepFocus>
      <ScrollView
        role="group"
        aria-label={formatMessage(Messages.mention_people)}
        keyboardShouldPersistTaps="always"
        style={styles.list}
      >
        {people.map(person => (
          <ListRow
            key={person.id}
            label={person.name}
            left={<Avatar user={person} size={32} />}
            onPress={() => onChoose(person)}
          />
        ))}
      </ScrollView>
    </KeepFocus>
  );
};

const styles = StyleSheet.create({
  list: {
    flexGrow: 0,
    maxHeight: 228,
    borderWidth: 1,
    borderColor: theme.colorNeutral10,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
    boxShadow: theme.raised,
  },
});
