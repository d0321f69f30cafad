import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { IconPhoneCall } from '@/icons/lists';
import { Avatar } from '@/ui/Avatar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { people } from './people';

type Person = (typeof people)[number];

const Row = ({ item }: { readonly item: Person }) => (
  <View style={styles.row}>
    <Avatar user={item} size={48} />
    <View style={styles.text}>
      <Text weight="medium" color="secondary" numberOfLines={1}>
        {item.name}
      </Text>
      <Text size={14} color="neutral60" numberOfLines={1}>
        {item.id}
      </Text>
    </View>
    <IconPhoneCall />
  </View>
);

/** How lists behave that are far longer than the screen. */
const Staff = () => <FlashList data={people} keyExtractor={({ id }) => `${id}`} renderItem={Row} />;
export default Staff;

const styles = StyleSheet.create({
  row: {
    height: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: theme.contentPadding,
    borderBottomWidth: 1,
    borderColor: theme.colorNeutral10,
  },
  text: { flex: 1 },
});
