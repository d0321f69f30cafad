/*
 * Fills its parent with a translucent black layer that fades in, after a wait if one is given.
 * `under` picks the shade.
 */
import { StyleSheet } from 'react-native';
import { FadeIn } from '../motion/FadeIn';

export const shades = { modal: 'rgba(0, 0, 0, 0.7)', overlay: 'rgba(0, 0, 0, 0.6)' };

interface Props {
  readonly under: keyof typeof shades;
  readonly after?: number;
}

/** Darkens what still shows below. */
export const Dim = ({ under, after }: Props) => (
  <FadeIn after={after} style={[StyleSheet.absoluteFill, { backgroundColor: shades[under] }]} />
);
