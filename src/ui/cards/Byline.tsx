import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Text } from '../Text';
import { Avatar } from './Avatar';

interface Props {
  readonly author: Parameters<typeof Avatar>[0]['user'];
  readonly day?: string;
}

/** Who has written something, and when. */
export const Byline = ({ author, day }: Props) => (
  <View style={styles.line}>
    <Avatar size={28} user={author} />
    <Text look="note" numberOfLines={1} style={styles.name}>
      {author?.name}
    </Text>
    <Text look="note">{day}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  name: { flex: 1 },
});
