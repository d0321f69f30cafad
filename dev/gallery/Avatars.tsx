import { StyleSheet, View } from 'react-native';
import { IconCameraOutline } from '@/icons/photos';
import { navigation } from '@/platform/navigation';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { Avatar } from '@/ui/cards/Avatar';
import { EmptyState } from '@/ui/states/EmptyState';
import { people } from './people';
import { Section, Specimen } from './Section';

const [person] = people;

export const Avatars = () => (
  <>
    <Section title="Avatar">
      <View style={styles.row}>
        {people.slice(0, 5).map(user => (
          <Avatar key={user.id} user={user} useLetter />
        ))}
      </View>
      <View style={styles.row}>
        <Specimen title="Picture">
          <Avatar user={person} />
        </Specimen>
        <Specimen title="One word">
          <Avatar user={{ name: 'An' }} />
        </Specimen>
        <Specimen title="Nobody">
          <Avatar />
        </Specimen>
        <Specimen title="Group">
          <Avatar user={{ rid: 1 }} />
        </Specimen>
      </View>
      <View style={styles.row}>
        {[20, 32, 64].map(size => (
          <Avatar key={size} user={person} size={size} />
        ))}
        <Avatar
          user={person}
          size={100}
          bottomIcon={<IconCameraOutline color={theme.white} />}
          bottomIconBackground={theme.colorNeutral60}
        />
      </View>
      <AppButton
        label="A list of 1,000 people"
        bordered
        onPress={() =>
          navigation.push('GALLERY', {
            id: 'STAFF',
            name: 'STAFF',
            options: { topBar: { title: '1,000 people' } },
          })
        }
      />
    </Section>
    <Section title="EmptyState">
      <View style={styles.empty}>
        <EmptyState />
      </View>
      <View style={styles.empty}>
        <EmptyState emptyLabel="No branches yet" onAdd={() => {}} />
      </View>
    </Section>
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  empty: { height: 280 },
});
