import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/Text';

interface Props {
  readonly pages: readonly { readonly title: string; readonly page: ReactNode }[];
}

/** A page loads when it is first shown, and then stays as it was left. A single one needs no tab. */
export function Tabs({ pages }: Props) {
  const [shown, setShown] = useState(0);
  const [opened, setOpened] = useState<readonly number[]>([0]);
  function open(at: number) {
    setShown(at);
    if (!opened.includes(at)) setOpened([...opened, at]);
  }
  return (
    <>
      {pages.length > 1 && (
        <View role="tablist" style={styles.bar}>
          {pages.map(({ title }, at) => (
            <Pressable
              key={title}
              role="tab"
              aria-selected={at === shown}
              onPress={() => open(at)}
              style={[styles.tab, at === shown && styles.shown]}
            >
              <Text bold color={at === shown ? 'primary' : 'neutral40'}>
                {title}
              </Text>
            </Pressable>
          ))}
        </View>
      )}
      {pages.map(({ title, page }, at) =>
        opened.includes(at) ? (
          <View key={title} style={at === shown ? styles.page : styles.hidden}>
            {page}
          </View>
        ) : null,
      )}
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
