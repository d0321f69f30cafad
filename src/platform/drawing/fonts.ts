import type { Font } from './fonts.types';

export type { FontWeight } from './fonts.types';

const families = {
  light: 'Mulish-Light',
  regular: 'Mulish-Regular',
  medium: 'Mulish-Medium',
  semiBold: 'Mulish-SemiBold',
  bold: 'Mulish-Bold',
};

/** Each weight is a font family. Don't add a `fontWeight`: Android would make the bold one even bolder. */
export const font: Font = weight => ({ fontFamily: families[weight] });
