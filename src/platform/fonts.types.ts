import type { TextStyle } from 'react-native';

export type FontWeight = 'light' | 'regular' | 'medium' | 'semiBold' | 'bold';

/** The part of a text's style that chooses the app's typeface in one weight. */
export type Font = (weight: FontWeight) => Pick<TextStyle, 'fontFamily' | 'fontWeight'>;
