import { theme } from '.';

/** The colours of illustrations: those of the theme, and lighter ones that go with them. */
export const paint = {
  ink: theme.colorSecondary,
  brand: theme.colorPrimary,
  brandSoft: theme.colorPrimary40,
  pale: theme.colorPrimary20,
  grey: theme.colorNeutral20,
  greyPale: theme.colorSecondary20,
  white: theme.white,
  green: '#4BD693',
  greenSoft: '#D4F5E5',
  blue: '#75ACFF',
  peach: '#FFAF8C',
  rose: '#FF6E88',
  sun: '#FFC864',
  gold: '#F5B23E',
} as const;
