/*
 * Shows a small caption over the chosen name and a chevron, all of it one button. A press only
 * calls `onPress`; the name changes once the caller passes another `chosen`.
 */
import { StyleSheet, View } from 'react-native';
import { IconChevronDown } from '@/icons/signs';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { Text } from '../Text';

interface Props {
  readonly label: string;
  readonly chosen: string;
  readonly onPress?: () => void;
}

/** In the top bar: of which branch or shift the page is. Pressing it chooses another one. */
export const TitleChoice = ({ label, chosen, onPress }: Props) => (
  <Pressable aria-label={`${label}: ${chosen}`} onPress={onPress} style={styles.title}>
    <Text look="caption">{label}</Text>
    <View style={styles.line}>
      <Text look="title" role="heading" numberOfLines={1} style={styles.name}>
        {chosen}
      </Text>
      <IconChevronDown color={theme.colorSecondary} />
    </View>
  </Pressable>
);

/**
 * The width limits and the shrinking name work together: a long name is cut to one line instead of
 * pushing the chevron out.
 */
const styles = StyleSheet.create({
  title: { minHeight: theme.touch, maxWidth: '100%', alignItems: 'center', justifyContent: 'center' },
  line: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  name: { flexShrink: 1 },
});
