import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconRowChevron } from '@/icons/signs';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { IconTile } from '@/ui/cards/IconTile';
import { Text } from '@/ui/Text';

interface Props {
  readonly icon: ReactNode;
  readonly title?: string;
  /** A status beside the title. */
  readonly aside?: ReactNode;
  readonly notes: readonly string[];
  /** A button beside the texts, of which the last keeps the whole width. */
  readonly button?: ReactNode;
  /** Opens what the row is about. */
  readonly onPress?: () => void;
}

/** Something that protects an account, or that has access to it. */
export function SecurityRow({ icon, title, aside, notes, button, onPress }: Props) {
  const content = (
    <>
      <IconTile background={theme.background}>{icon}</IconTile>
      <View style={styles.texts}>
        <View style={styles.line}>
          <View style={styles.texts}>
            <View style={styles.line}>
              <Text bold color="secondary" style={styles.texts}>
                {title}
              </Text>
              {aside}
            </View>
            {notes.slice(0, -1).map(note => (
              <Text key={note} look="note">
                {note}
              </Text>
            ))}
          </View>
          {button}
        </View>
        <Text look="note">{notes.at(-1)}</Text>
      </View>
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Pressable onPress={onPress} style={styles.row}>
      {content}
      <IconRowChevron color={theme.colorNeutral40} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: theme.space.label },
});
