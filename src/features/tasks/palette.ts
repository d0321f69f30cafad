/** The colours of projects, statuses and labels, in two rows. */
export const palette = [
  '#B3C0E0',
  '#FF0E39',
  '#FF7940',
  '#FFAF8C',
  '#FFC888',
  '#1ECC78',
  '#39FD9E',
  '#1975FF',
  '#75ACFF',
  '#BC88FF',
  '#FF6E88',
  '#FF9FB0',
  '#838BA3',
  '#303E65',
] as const;
