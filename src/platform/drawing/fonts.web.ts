import type { Font } from './fonts.types';

export type { FontWeight } from './fonts.types';

const weights = { light: '300', regular: '400', medium: '500', semiBold: '600', bold: '700' } as const;

/** `public/index.html` loads the file, which contains all weights. */
export const font: Font = weight => ({
  fontFamily: 'Mulish, system-ui, sans-serif',
  fontWeight: weights[weight],
});
