import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { IconTabAccount, IconTabEmployees } from '@/icons/controls';
import { CachedImage } from '@/platform/photos/CachedImage';
import { getAvatarUrl, type Pictured } from '@/services/files/pictures';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { Text } from '../Text';

const backgrounds = [theme.colorPrimary, theme.colorActive, theme.colorPending, theme.colorSecondary];

/** The same person always gets the same colour. */
const backgroundOf = (name: string) =>
  backgrounds[
    [...name].reduce((mix, letter) => (mix * 31 + letter.charCodeAt(0)) % 997, 0) % backgrounds.length
  ];

function initials(name: string) {
  const words = name.split(/\s+/).filter(Boolean);
  const ends = words.length > 1 ? [words[0], words.at(-1)] : words;
  // Split by characters, or an emoji would be cut in half.
  return ends.map(word => [...(word ?? '')][0]?.toUpperCase()).join('');
}

interface Props {
  readonly user?: Pictured & { readonly name?: string };
  readonly size?: number;
  /** Shows the initials even if there is a picture. */
  readonly useLetter?: boolean;
  /** A small icon in a circle that overlaps the lower right corner. */
  readonly bottomIcon?: ReactNode;
  readonly bottomIconBackground?: string;
}

/** The picture covers the initials, which show while it loads and when there is none. */
export function Avatar({ user, size = 50, useLetter, bottomIcon, bottomIconBackground }: Props) {
  const uri = getAvatarUrl(user, useSelector(selectors.getAvatarVersion));
  const name = user?.name ?? '';
  const letters = initials(name);
  const Nameless = user?.rid ? IconTabEmployees : IconTabAccount;
  const radius = size / 3;
  return (
    <View
      aria-hidden
      style={[
        styles.background,
        { width: size, height: size, borderRadius: radius, backgroundColor: backgroundOf(name) },
      ]}
    >
      {letters ? (
        <Text
          weight="semiBold"
          color="white"
          style={{ fontSize: (size * 2) / (letters.length + 3), lineHeight: size * 0.6 }}
        >
          {letters}
        </Text>
      ) : (
        <Nameless width={size / 2} height={size / 2} color={theme.white} />
      )}
      {uri && !useLetter ? <CachedImage uri={uri} radius={radius} /> : null}
      {bottomIcon ? (
        <Badge size={size * 0.36} color={bottomIconBackground}>
          {bottomIcon}
        </Badge>
      ) : null}
    </View>
  );
}

interface BadgeProps {
  readonly size: number;
  readonly color?: string;
  readonly children: ReactNode;
}

const Badge = ({ size, color = theme.white, children }: BadgeProps) => {
  const place = { width: size, height: size, borderRadius: size / 2, right: -size / 6, bottom: -size / 6 };
  return <View style={[styles.badge, place, { backgroundColor: color }]}>{children}</View>;
};

const styles = StyleSheet.create({
  background: { alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: theme.white,
  },
});
