/*
 * Offers two forms of link. `TextLink` is itself a `Text`, so it can wrap within a surrounding
 * sentence, while `Link` puts its text in a `Pressable` with a minimum size for pressing. A
 * `TextLink` in a colour other than `primary` is underlined, which keeps it distinct from the
 * words around it.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { spaceKey } from '@/platform/keyboard/spaceKey';
import { theme } from '@/theme';
import { Text } from '../Text';
import { Pressable } from './Pressable';

interface Props extends Pick<ComponentProps<typeof Text>, 'look' | 'bold' | 'color' | 'align' | 'children'> {
  readonly onPress: () => void;
}

/** Words within a text that lead somewhere. */
export const TextLink = ({ color = 'primary', ...text }: Props) => (
  <Text role="link" color={color} {...spaceKey} {...text} style={color !== 'primary' && styles.underlined} />
);

/** A text of its own that leads somewhere. */
export const Link = ({ onPress, color = 'primary', ...text }: Props) => (
  <Pressable role="link" onPress={onPress} style={styles.link}>
    <Text color={color} {...text} />
  </Pressable>
);

const styles = StyleSheet.create({
  link: { minWidth: theme.touch, minHeight: theme.touch, justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
});
