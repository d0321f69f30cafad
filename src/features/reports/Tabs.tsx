import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/Text';

interface Props {
  readonly titles: readonly string[];
  readonly children: (at: number) => ReactNode;
}

/** All pages load at once; a single one needs no tab. */
export function Tabs({ titles, children }: Props) {
  const [shown, setShown] = useState(0);
  return (
    <>
      {titles.length > 1 && (
        <View role="tablist" style={styles.bar}>
          {titles.map((title, at) => (
            <Pressable
              key={title}
              role="tab"
              aria-selected={at === shown}
              onPress={() => setShown(at)}
              style={[styles.tab, at === shown && styles.shown]}
            >
              <Text bold color={at === shown ? 'primary' : 'neutral40'}>
                {title}
              </Text>
            </Pressable>
          ))}
        </View>
      )}
      {titles.map((title, at) => (
        <View key={title} style={at === shown ? styles.page : styles.hidden}>
          {children(at)}
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: theme.colorNeutral10,
  },
  shown: { borderColor: theme.colorPrimary },
  page: { flex: 1 },
  hidden: { display: 'none' },
});
