/*
 * Draws a round avatar, with the user's name deciding both the ground colour and the initials.
 * Without a name an icon takes the place of the letters. The picture's address depends on a
 * version in the store, so a new version renders the avatar again.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { IconTabAccount } from '@/icons/controls';
import { getAvatarUrl } from '@/services/pictures';
import { type CurrentUser, selectors } from '@/state';
import { Text } from './Text';
import { theme } from './theme';

/**
 * The character codes of a name, summed modulo the length, pick the entry: "Al" gives 65 + 108 =
 * 173, and 173 % 4 = 1. Adding or moving a colour therefore changes those of existing people.
 */
const grounds = [theme.colorPrimary, theme.colorActive, theme.colorPending, theme.colorSecondary];

/** The same person always gets the same colour. */
const groundOf = (name: string) =>
  grounds[[...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % grounds.length];

/**
 * "Anna Maria Berg" becomes "AB", and a single word gives one letter. The filter drops the empty
 * strings that outer spaces leave.
 */
function initials(name: string) {
  const words = name.split(/\s+/).filter(Boolean);
  const ends = words.length > 1 ? [words[0], words.at(-1)] : words;
  return ends.map(word => word?.[0]?.toUpperCase()).join('');
}

interface Props {
  readonly user?: CurrentUser;
  readonly size: number;
}

/** The picture lies over the initials, which show while it loads and when there is none. */
export function Avatar({ user, size }: Props) {
  const uri = getAvatarUrl(user, useSelector(selectors.getAvatarVersion));
  const name = user?.name ?? '';
  const round = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View aria-hidden style={[styles.ground, round, { backgroundColor: groundOf(name) }]}>
      {name ? (
        <Text weight="semiBold" color="white" style={{ fontSize: size * 0.36, lineHeight: size * 0.5 }}>
          {initials(name)}
        </Text>
      ) : (
        <IconTabAccount width={size / 2} height={size / 2} color={theme.white} />
      )}
      {uri ? <Image source={{ uri }} style={[StyleSheet.absoluteFill, round]} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ ground: { alignItems: 'center', justifyContent: 'center' } });
