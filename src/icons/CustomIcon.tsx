import { box, round } from './shapes';
import { symbol } from './symbol';

const cross = symbol('M5 5l14 14M19 5L5 19');
const person = `${round(12, 7.5, 4)}M4.5 20.5c0-3.8 3-6 7.5-6s7.5 2.2 7.5 6z`;
const camera = `M8 6.5l1.3-2h5.4l1.3 2h3a2 2 0 0 1 2 2V17a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V8.5a2 2 0 0 1 2-2z${round(12, 12.5, 3.5)}`;
const sheet = 'M13 3H7a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2V9zM13 3v6h6';
const calendar = `${box(4, 5, 16, 15, 2.5)}M8 3v4M16 3v4M4 10h16M8 14h.01M12 14h.01M16 14h.01`;

/** The icons that screens refer to by name. */
export const glyphs = {
  account: symbol(person),
  'account-outline': symbol(
    `${round(12, 12, 9.5)}${round(12, 9.5, 3)}M6 19.2c.8-2.6 3-4.2 6-4.2s5.2 1.6 6 4.2`,
  ),
  'arrow-left': symbol('M20 12H4.5M11 5.5L4.5 12l6.5 6.5'),
  'camera-1': symbol(camera),
  'camera-2': symbol(`${camera}M17.5 10h.01`),
  cancel: cross,
  cardvisit: symbol(
    `${box(2.5, 5, 19, 14, 2.5)}${round(8, 10.5, 2)}M5 16c.3-1.4 1.4-2.2 3-2.2s2.7.8 3 2.2M14.5 10h4M14.5 14h4`,
  ),
  chat: symbol(
    'M12 4c5 0 9 3.3 9 7.5S17 19 12 19c-1.2 0-2.3-.2-3.4-.5L4 20.5l1.2-4C3.8 15.2 3 13.4 3 11.5 3 7.3 7 4 12 4zM8 11.5h.01M12 11.5h.01M16 11.5h.01',
  ),
  check: symbol('M4 12.5l5.5 5.5L20 6.5'),
  clear: cross,
  'dot-3': symbol(`${round(5, 12, 0.8)}${round(12, 12, 0.8)}${round(19, 12, 0.8)}`),
  download: symbol('M12 3.5v12M7 11l5 5 5-5M4 20.5h16'),
  employee: symbol(person),
  'file-1': symbol(`${sheet}M9 12.5h6M9 16.5h4`),
  'file-edit': symbol('M18 9V8l-5-5H7a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h4M13 3v5h5M14 20.5l.6-2.6 5-5 2 2-5 5z'),
  image: symbol(`${box(3, 4.5, 18, 15, 2.5)}${round(8.5, 9.5, 1.5)}M3.5 17l5-4 3.5 2.8 4-4.3 4.5 4.5`),
  'information-circle': symbol(`${round(12, 12, 9)}M12 11v5.5M12 7.5v.01`),
  'ios-add-circle-outline': symbol(`${round(12, 12, 9)}M12 8v8M8 12h8`),
  'ios-close-circle': symbol(`${round(12, 12, 9)}M9 9l6 6M15 9l-6 6`),
  'list-3': symbol('M9 6h11M9 12h11M9 18h11M4.5 6h.01M4.5 12h.01M4.5 18h.01'),
  mail: symbol(`${box(3, 5, 18, 14, 2.5)}M3.5 7l8.5 6.5L20.5 7`),
  'order-1': symbol(`${box(4, 4, 16, 17, 2.5)}M8.5 2.5v3M15.5 2.5v3M8 10.5h8M8 14h8M8 17.5h4`),
  'order-2': symbol(`${box(4, 4, 16, 17, 2.5)}M8.5 2.5v3M15.5 2.5v3M8 13.5l3 3 5-6`),
  phone: symbol(
    'M7.5 3.5l2.5 5-2.2 1.7a12 12 0 0 0 6 6l1.7-2.2 5 2.5-.6 3a1.5 1.5 0 0 1-1.5 1.2C10.5 20.7 3.3 13.5 3.3 5.6a1.5 1.5 0 0 1 1.2-1.5z',
  ),
  plus: symbol('M12 4v16M4 12h16'),
  refresh: symbol('M20 12a8 8 0 0 1-14.5 4.7M4 12a8 8 0 0 1 14.5-4.7M19 3v4.5h-4.5M5 21v-4.5h4.5'),
  reload: symbol('M19.5 9A8 8 0 1 0 20 12.5M20 4v5h-5'),
  saleman: symbol(
    `${round(9, 7.5, 3.5)}M2.5 20c0-3.5 2.6-5.5 6.5-5.5 1 0 2 .1 2.8.4${box(14, 14.5, 8, 6, 1.2)}M16.5 14.5v-1.5h3v1.5`,
  ),
  search: symbol(`${round(10.5, 10.5, 6.5)}M15.5 15.5L21 21`),
  'search-file': symbol(
    `M18 9V8l-5-5H7a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h3M13 3v5h5${round(15.5, 15.5, 3.5)}M18 18l3 3`,
  ),
  'search-in-folder': symbol(
    `M21 10V8.5a2 2 0 0 0-2-2h-7L10 4H5a2 2 0 0 0-2 2v11a2 2 0 0 0 2 2h5${round(15.5, 15, 3.5)}M18 17.5l3 3`,
  ),
  'share-arrow': symbol(
    'M12 15V3M7.5 7.5L12 3l4.5 4.5M8 11H6.5a2 2 0 0 0-2 2v5.5a2 2 0 0 0 2 2h11a2 2 0 0 0 2-2V13a2 2 0 0 0-2-2H16',
  ),
  shoppingcart: symbol(`M2.5 4H5l2.5 11.5h10.5L20.5 7H5.7${round(9, 19.5, 1)}${round(17, 19.5, 1)}`),
  'small-calendar': symbol(calendar),
  sound: symbol('M4 9.5v5h3.5L12 18.5v-13L7.5 9.5zM15.5 9a4.5 4.5 0 0 1 0 6M18 6a8.5 8.5 0 0 1 0 12'),
  spinner: symbol(
    'M12 3v4M12 17v4M3 12h4M17 12h4M5.6 5.6l2.9 2.9M15.5 15.5l2.9 2.9M5.6 18.4l2.9-2.9M15.5 8.5l2.9-2.9',
  ),
  timer: symbol(`${round(12, 13.5, 7.5)}M12 9.5v4l2.5 1.5M9.5 2.5h5M18 6l1.5 1.5`),
  'tolv-lichcongviec-icon': symbol(
    'M20 10V7.5A2.5 2.5 0 0 0 17.5 5h-11A2.5 2.5 0 0 0 4 7.5v10A2.5 2.5 0 0 0 6.5 20H11M8 3v4M16 3v4M4 10h16M14 17.5l2.5 2.5 5-5.5',
  ),
  'verified-text-paper': symbol(
    'M19 10V5.5a2 2 0 0 0-2-2H6a2 2 0 0 0-2 2v13a2 2 0 0 0 2 2h5M8 8.5h7M8 12.5h3M13.5 17l2.5 2.5 5-5.5',
  ),
  warning: symbol('M12 4l9 16H3zM12 10v4.5M12 17.2v.01'),
  /** For "Who is working". */
  whatthe: symbol(
    `${round(9.5, 8, 3.8)}M2.5 20c0-3.5 2.8-5.5 7-5.5 1.2 0 2.3.2 3.2.5M15 18l2.2 2.2L21.5 15.5`,
  ),
} as const;
type GlyphName = keyof typeof glyphs;

interface Props {
  readonly name: GlyphName;
  readonly size: number;
  readonly color?: string;
}

export function CustomIcon({ name, size, color }: Props) {
  const Glyph = glyphs[name];
  return <Glyph width={size} height={size} color={color} />;
}
