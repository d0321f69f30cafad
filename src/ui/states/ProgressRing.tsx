import { View } from 'react-native';
import { Svg } from '@/platform/drawing/svg';
import { theme } from '@/theme';

const SIZE = 20;
const AROUND = 2 * Math.PI * 8;

const circle = (color: string, length: number) =>
  `<circle cx="10" cy="10" r="8" stroke="${color}" stroke-width="2" stroke-dasharray="${length} ${AROUND}"/>`;

/** `part` goes from 0 to 1. */
export const ProgressRing = ({ part }: { readonly part: number }) => (
  <View
    accessible
    role="progressbar"
    aria-valuemin={0}
    aria-valuemax={100}
    aria-valuenow={Math.round(part * 100)}
    style={{ transform: [{ rotate: '-90deg' }] }}
  >
    <Svg
      width={SIZE}
      height={SIZE}
      xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 20" fill="none">${circle(theme.colorNeutral20, AROUND)}${circle(theme.colorPrimary, AROUND * part)}</svg>`}
    />
  </View>
);
