export const theme = {
  colorPrimary: '#2B5FE3',
  colorPrimary40: '#AFC4F8',
  colorPrimary20: '#E6EDFD',

  /** For titles and drawings. */
  colorSecondary: '#303E65',
  /** For marks, and the edges of what can be filled in: 3:1 on white and on `background`. */
  colorSecondaryLight: '#7D89A9',
  colorSecondary40: '#B3C0E0',
  colorSecondary20: '#DCE4F5',

  colorNeutral80: '#364058',
  colorNeutral60: '#4D5873',
  colorNeutral40: '#5F6A89',
  colorNeutral20: '#CBD4E6',
  colorNeutral10: '#E7ECF6',

  colorError: '#C6293C',
  colorError20: '#FCE8EA',
  colorPending: '#B3500B',
  colorPending20: '#FDEFE2',
  colorActive: '#127A4C',
  colorActive20: '#E0F5EA',
  colorViolet100: '#6F42C8',
  colorViolet20: '#EFE8FB',
  ColorMalachite: '#1ECC78',
  ColorWarning: '#F29A2E',
  /** Shows at a glance that the app uses the development servers. */
  colorDevelopment: 'orange',

  white: '#FFFFFF',
  black: '#000000',
  /** Behind cards and rows. */
  background: '#F4F6FB',
  /** Behind texts and controls that float over a screen. */
  dark: 'rgba(24, 32, 56, 0.8)',
  /** Behind white texts and icons that lie on a picture. */
  shade: 'rgba(0, 0, 0, 0.7)',
  /** The circle that shows the accuracy of a position. */
  mapAccuracy: 'rgba(30, 204, 120, 0.3)',
  /** The area in which people can clock in. */
  mapWorkplace: 'rgba(255, 0, 0, 0.3)',

  /** The shadow of a screen's most important card. */
  raised: '0 6px 20px rgba(48, 62, 101, 0.12)',

  space: {
    tight: 4,
    /** From a label to its field, and between small things in a row. */
    label: 8,
    /** Inside a card, and between rows. */
    card: 12,
    /** The margin of a page. */
    page: 16,
    /** Between the sections of a page. */
    section: 24,
    /** Below the last section. */
    end: 32,
  },
  toolbarHeight: 56,
  radius: 12,
  radiusSmall: 8,
  radiusLarge: 20,
  /** The minimum width and height of a touch target. */
  touch: 44,
} as const;

/**
 * Every colour here has a contrast of at least 4.5:1 on white and on `theme.background`, except white itself,
 * which is for filled shapes.
 */
export const textColors = {
  primary: theme.colorPrimary,
  secondary: theme.colorSecondary,
  neutral80: theme.colorNeutral80,
  neutral60: theme.colorNeutral60,
  neutral40: theme.colorNeutral40,
  error: theme.colorError,
  pending: theme.colorPending,
  active: theme.colorActive,
  violet: theme.colorViolet100,
  white: theme.white,
} as const;
export type TextColor = keyof typeof textColors;

/** The font sizes with their line heights, which leave room for stacked Vietnamese accents. */
export const lineHeights = { 12: 16, 14: 20, 16: 24, 18: 28, 20: 28, 24: 32, 32: 40 } as const;
export type TextSize = keyof typeof lineHeights;
