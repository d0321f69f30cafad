import { StyleSheet, View } from 'react-native';
import { toQR } from 'toqr';
import { IconApp } from '@/icons/signIn';
import { Svg } from '@/platform/drawing/svg';
import type { Id } from '@/state';
import { theme } from '@/theme';

/** A third of the code may be covered, for the app's mark in the middle. */
const TOLERANT = 2;
/** In modules. Scanners need this much white around a code. */
const MARGIN = 4;

function draw(text: Id) {
  const modules = toQR(String(text), TOLERANT);
  const side = Math.sqrt(modules.length);
  const dark = [...modules].flatMap((isDark, at) =>
    isDark ? [`M${(at % side) + MARGIN} ${Math.floor(at / side) + MARGIN}h1v1h-1z`] : [],
  );
  const whole = side + 2 * MARGIN;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${whole} ${whole}" shape-rendering="crispEdges"><path fill="${theme.white}" d="M0 0h${whole}v${whole}H0z"/><path fill="${theme.black}" d="${dark.join('')}"/></svg>`;
}

interface Props {
  /** The service may send a number. */
  readonly text: Id;
  /** For screen readers. */
  readonly label: string;
  readonly size: number;
}

export const QrCode = ({ text, label, size }: Props) => (
  <View style={[styles.code, { width: size, height: size }]}>
    <Svg xml={draw(text)} width={size} height={size} label={label} />
    <View style={styles.mark}>
      <IconApp width={size / 6} height={size / 6} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  code: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  mark: { position: 'absolute', padding: theme.space.tight, backgroundColor: theme.white },
});
