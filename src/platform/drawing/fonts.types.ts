import type { TextStyle } from 'react-native';

export type FontWeight = 'light' | 'regular' | 'medium' | 'semiBold' | 'bold';

/** The part of a text's style that selects the app's typeface in this weight. */
export type Font = (weight: FontWeight) => Pick<TextStyle, 'fontFamily' | 'fontWeight'>;
