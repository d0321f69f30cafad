import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { box, dot, line, rect, shape } from './shapes';

const black = '#000000';

export const IconMobilePhone = drawing(
  13,
  22,
  color => line(`${box(1, 1, 11, 20, 2.5)}M5.5 17.7h2`, color, 1.7),
  black,
);
export const IconEmail = drawing(
  23,
  16,
  color =>
    shape(
      'M1.6 1.1A2 2 0 0 1 2.8.7h17.4a2 2 0 0 1 1.2.4l-8.7 7.3a1.9 1.9 0 0 1-2.4 0zM.7 2.6l5.9 5-5.9 5.8zM22.3 2.6l-5.9 5 5.9 5.8zM1.6 14.7l6.3-6.1 1.3 1.1a3.6 3.6 0 0 0 4.6 0l1.3-1.1 6.3 6.1a2 2 0 0 1-1.2.5H2.8a2 2 0 0 1-1.2-.5z',
      color,
    ),
  '#FFC888',
);

const f = (color: string) => line('M16.5 6.5h-1a3 3 0 0 0-3 3V20.5M9.3 12.7h6.7', color, 2.8);
/** With a colour, only the letter is drawn. */
export const IconFacebook = drawing(
  25,
  25,
  color => (color ? f(color) : dot(12.5, 12.5, 12.5, '#039BE5') + f(paint.white)),
  '',
);

const arc = (path: string, color: string) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="3.4"/>`;
export const IconGoogle = drawing(
  18,
  18,
  () =>
    arc('M2.47 5.96A7.2 7.2 0 0 1 14.09 3.91', '#E94335') +
    arc('M2.47 12.04A7.2 7.2 0 0 1 2.47 5.96', '#FABB07') +
    arc('M13.63 14.52A7.2 7.2 0 0 1 2.47 12.04', '#34A853') +
    arc('M9 9H16.2A7.2 7.2 0 0 1 13.63 14.52', '#4385F3'),
);
export const IconApple = drawing(
  18,
  23,
  color =>
    shape(
      'M9.2 7.3C10.2 7.3 11.6 6 13.6 6c1.7 0 3.1 1 3.8 2.1-3.5 2.1-2.8 6.9.6 8.2-.8 2.4-3 6.3-5.1 6.3-1.4 0-2-.8-3.5-.8s-2.2.8-3.5.8c-2.7 0-5.7-4.9-5.7-9.4S2.9 6.1 5.6 6.1c1.6 0 2.7 1.2 3.6 1.2zM13 .3c.2 2.5-1.8 4.7-4.1 4.7-.2-2.3 1.8-4.5 4.1-4.7z',
      color,
    ),
  black,
);
export const IconAzure = drawing(
  25,
  25,
  color => shape('M13.5 3.5L5.5 19H.5L6 9.5zM14.5 5L24.5 21.5H5.5L17 19.3 11 12z', color),
  '#0089D6',
);

export const IconInviteChevron = drawing(
  10,
  19,
  color => line('M2 2.5l6 7-6 7', color, 2.6),
  '#A3B0D6',
  'room',
);
export const IconInviteHandPhone = drawing(
  40,
  40,
  () =>
    dot(20, 20, 20, '#BC88FF') +
    shape('M13.5 30h13v8.9a20 20 0 0 1-13 0z', '#FFAF8C') +
    rect(12.5, 6, 15, 26, 3.5, '#121A26') +
    rect(14, 8, 12, 22, 2, '#F0F3FE') +
    dot(20, 14.5, 3.6, '#1ECC78') +
    rect(16.5, 20.5, 7, 2, 1, '#FFAF8C') +
    rect(16.5, 24.5, 7, 2, 1, '#C2CDE0') +
    line('M28 19h-1.5M28 23h-1.5M28 27h-1.5', '#FFC19D', 3.2) +
    line('M11.5 28l2.5-6', '#FFC19D', 4),
);

export const IconApp = drawing(
  96,
  96,
  color =>
    rect(0, 0, 96, 96, 22, color) +
    shape(
      'M24 28a7 7 0 0 1 14 0v10a10 10 0 0 0 20 0V28a7 7 0 0 1 14 0v40a7 7 0 0 1-14 0V64a10 10 0 0 0-20 0v4a7 7 0 0 1-14 0z',
      paint.white,
    ),
  '#2B5FE3',
);
