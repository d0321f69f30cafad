import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconBookmark } from '@/icons/news';
import { theme } from '@/theme';
import { Byline } from '@/ui/cards/Byline';
import { ListRow } from '@/ui/lists/ListRow';
import { Text } from '@/ui/Text';

interface Props {
  readonly title?: string;
  readonly note?: string;
  readonly author?: Parameters<typeof Byline>[0]['author'];
  readonly day?: string;
  /** Whether it is pinned, or new. */
  readonly isMarked: boolean;
  readonly onPress: () => void;
  /** A separate control beside the row. */
  readonly aside?: ReactNode;
}

/** One of several articles, with its author. */
export const ArticleRow = ({ title, note, author, day, isMarked, onPress, aside }: Props) => (
  <ListRow onPress={onPress} aside={aside}>
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text bold color="secondary" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <IconBookmark color={isMarked ? theme.ColorMalachite : theme.colorSecondary20} />
      </View>
      {note ? (
        <Text look="note" numberOfLines={2}>
          {note}
        </Text>
      ) : null}
      <Byline author={author} day={day} />
    </View>
  </ListRow>
);

const styles = StyleSheet.create({
  texts: { gap: theme.space.tight },
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  title: { flex: 1 },
});
