import type { Font } from './fonts.types';

export type { FontWeight } from './fonts.types';

const families = {
  light: 'Mulish-Light',
  regular: 'Mulish-Regular',
  medium: 'Mulish-Medium',
  semiBold: 'Mulish-SemiBold',
  bold: 'Mulish-Bold',
};

/** Each weight is a family of its own: Android would draw a bold one bolder still for a `fontWeight`. */
export const font: Font = weight => ({ fontFamily: families[weight] });
