/*
 * Turns strings of SVG shapes into icon components through `drawing`, which gets a width, a height
 * and a function that returns the shapes. Later shapes cover earlier ones, so the order inside
 * such a function decides what stays visible. Four of the functions take no colour and paint from
 * the palette or the theme instead.
 */
import { theme } from '@/theme';
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { dot, line, shape } from './shapes';

/** Icons of the account menu: filled shapes with rounded corners, and white lines cut into them. */

const sheet = 'M5 1h10a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3V4a3 3 0 0 1 3-3z';
/**
 * The cuts are painted, not transparent, so they look like gaps only on a white background.
 */
const white = (path: string, width = 2) => line(path, paint.white, width);

/**
 * The dashes of the ring are the teeth. Its circumference is 2π * 8.6, about 54.03, and a tooth
 * with its gap takes 3.6 + 3.154 = 6.754, which makes eight. The offset of 1.8, half a tooth,
 * centres the first one on the starting point. A new radius needs new dashes.
 */
export const IconManageGear = drawing(
  22,
  24,
  color =>
    dot(11, 12, 7.8, color) +
    `<circle cx="11" cy="12" r="8.6" fill="none" stroke="${color}" stroke-width="3.8" stroke-dasharray="3.6 3.154" stroke-dashoffset="1.8"/>` +
    dot(11, 12, 3.4, paint.white),
  paint.green,
);
export const IconReportBars = drawing(
  26,
  26,
  color => line('M5 16v5M13 11v10M21 5v16', color, 5),
  paint.green,
);
/**
 * The two rings are drawn twice: white at 4.5 wide, then in colour at 2. That leaves a white
 * margin of 1.25 on either side, which separates them from the sheet.
 */
export const IconDateField = drawing(
  24,
  24,
  color =>
    shape('M6 4h12a4 4 0 0 1 4 4v10a4 4 0 0 1-4 4H6a4 4 0 0 1-4-4V8a4 4 0 0 1 4-4z', color) +
    white('M7.5 2v4M16.5 2v4', 4.5) +
    line('M7.5 2.5v3M16.5 2.5v3', color, 2) +
    white('M6.5 11h11M6.5 16h5'),
  '#DCE7F9',
);
/**
 * The white dot clears a space in the sheet, on which the hands of the clock are drawn.
 */
export const IconAppointments = drawing(
  20,
  20,
  color => shape(sheet, color) + dot(10, 10, 5.5, paint.white) + line('M10 7v3l2 1.5', color, 1.8),
  paint.green,
);
/**
 * The white dot is 1.5 larger in radius than the coloured one over it, which sets the coin apart
 * from the sheet.
 */
export const IconPayslip = drawing(
  24,
  24,
  color =>
    shape('M6 2h10a3 3 0 0 1 3 3v14a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3z', color) +
    white('M7 7h8M7 11h4') +
    dot(17, 16, 6.8, paint.white) +
    dot(17, 16, 5.3, color) +
    white('M17 13.8v4.4'),
  paint.green,
);
export const IconKpi = drawing(
  24,
  24,
  color =>
    line('M6 5H3c0 4 1.5 6 4.5 6M18 5h3c0 4-1.5 6-4.5 6', color, 2) +
    shape('M7 2h10a1 1 0 0 1 1 1v6a6 6 0 0 1-12 0V3a1 1 0 0 1 1-1z', color) +
    line('M12 14v5', color, 2.5) +
    line('M8 20.5h8', color, 3),
  paint.green,
);
/**
 * The same stroke twice: 6 wide in white, then 3 wide in colour, so the pencil keeps a margin of
 * 1.5 on each side.
 */
export const IconKpiResultList = drawing(
  20,
  20,
  color =>
    shape(sheet, color) +
    white('M6 6h7M6 10h4') +
    white('M11.5 15.5L18 9', 6) +
    line('M11.5 15.5L18 9', color, 3),
  paint.green,
);
export const IconKpiScoringList = drawing(
  20,
  20,
  color => shape(sheet, color) + white('M5.5 10L8 4l2.5 6M6.5 8h3M12.5 5h3M14 3.5v3M6 13h8M6 16h5', 1.6),
  paint.green,
);

export const IconLanguageGlobe = drawing(
  24,
  24,
  color =>
    dot(12, 12, 10, color) + white('M3 9h18M3 15h18M12 2.5c-5 5.5-5 13.5 0 19M12 2.5c5 5.5 5 13.5 0 19', 1.6),
  paint.blue,
);
export const IconAlertBell = drawing(
  22,
  24,
  color =>
    shape('M11 2a7 7 0 0 1 7 7v4.5l1.8 3A1 1 0 0 1 19 18H3a1 1 0 0 1-.8-1.5l1.8-3V9a7 7 0 0 1 7-7z', color) +
    line('M11 1.5v2', color, 2) +
    shape('M7.5 20h7a3.5 3 0 0 1-7 0z', color),
  paint.blue,
);
/**
 * The white dot has to come between the case and the arrow, which has the same blue and would
 * vanish on it.
 */
export const IconSwitchWorkplace = drawing(
  20,
  20,
  () =>
    line('M6.5 5V3.5A1.5 1.5 0 0 1 8 2h3a1.5 1.5 0 0 1 1.5 1.5V5', paint.blue, 1.8) +
    shape(
      'M3.5 5h12A2.5 2.5 0 0 1 18 7.5v7a2.5 2.5 0 0 1-2.5 2.5h-12A2.5 2.5 0 0 1 1 14.5v-7A2.5 2.5 0 0 1 3.5 5z',
      paint.blue,
    ) +
    dot(14.5, 14.5, 5.5, paint.white) +
    line('M17.5 13.5a3.2 3.2 0 1 0 0 2M17.8 11.5v2.2h-2.2', paint.blue, 1.5),
);

/**
 * Opacity is set on the group around the rear bubble alone; the front one, drawn later, stays
 * solid.
 */
export const IconHelpQuestion = drawing(
  24,
  24,
  color =>
    `<g opacity=".5">${shape('M14 8h6a3 3 0 0 1 3 3v11a1 1 0 0 1-1.7.7L18.6 20H11a3 3 0 0 1-3-3z', color)}</g>` +
    shape('M4 1h11a3 3 0 0 1 3 3v9a3 3 0 0 1-3 3H7l-4.3 3.8A1 1 0 0 1 1 19V4a3 3 0 0 1 3-3z', color) +
    white('M7.3 6.3a2.3 2.3 0 1 1 3.4 2c-.8.5-1.2.8-1.2 1.6M9.5 12.7h.01', 1.8),
  paint.rose,
);
/**
 * The second arrow is the first one turned by half around 12,12: the start 4.5,10 becomes 19.5,14.
 * Change both together to keep them symmetrical.
 */
export const IconRefreshArrows = drawing(
  24,
  24,
  color => line('M4.5 10A8 8 0 0 1 19 8M19.5 14A8 8 0 0 1 5 16M19.5 3.5V8H15M4.5 20.5V16H9', color, 2.5),
  paint.rose,
);
/**
 * The filled path closes straight down the middle at x 12, so only the right half is solid; the
 * outline goes all the way round.
 */
export const IconSecurityShield = drawing(
  24,
  24,
  () =>
    shape('M12 2l8 3v7c0 5-3.2 8.5-8 10.5z', paint.rose) +
    line('M12 2l8 3v7c0 5-3.2 8.5-8 10.5-4.8-2-8-5.5-8-10.5V5z', paint.rose, 2),
);

export const IconAboutInfo = drawing(
  18,
  18,
  () =>
    shape('M9 0a9 9 0 1 1-4.3 16.9L1.2 18A1 1 0 0 1 0 16.8l1.1-3.5A9 9 0 0 1 9 0z', theme.ColorMalachite) +
    white('M9 8.5V13M9 5h.01', 2.2),
);
export const IconSupportAgent = drawing(
  17,
  20,
  color =>
    shape(
      'M8.5 11.5c4.7 0 7.5 2.7 7.5 6.5a1.5 1.5 0 0 1-1.5 1.5h-12A1.5 1.5 0 0 1 1 18c0-3.8 2.8-6.5 7.5-6.5z',
      color,
    ) +
    dot(8.5, 7, 4, color) +
    line('M2.5 7.5V7a6 6 0 0 1 12 0v.5', color, 1.6) +
    line('M2.5 7v2M14.5 7v2', color, 2.8),
  paint.blue,
);
export const IconRateStar = drawing(
  24,
  24,
  color =>
    shape(
      'M10.7 2.3a1.5 1.5 0 0 1 2.6 0l2.5 5 5.6.8a1.5 1.5 0 0 1 .8 2.5l-4 3.9.9 5.6a1.5 1.5 0 0 1-2.1 1.5L12 19l-5 2.6a1.5 1.5 0 0 1-2.1-1.5l.9-5.6-4-3.9a1.5 1.5 0 0 1 .8-2.5l5.6-.8z',
      color,
    ),
  paint.peach,
);
export const IconMegaphone = drawing(
  19,
  20,
  () =>
    shape('M4 6h4l6-4.5a1 1 0 0 1 1.6.8v13.4a1 1 0 0 1-1.6.8L8 12H4a3 3 0 0 1 0-6z', paint.peach) +
    line('M6 13.5l1 4.5', paint.peach, 3) +
    line('M18 7.5v3', paint.peach, 2),
);

/**
 * Squares mark three corners, and five dots fill the fourth.
 */
export const IconScanQr = drawing(
  16,
  16,
  color =>
    line('M2 2h4v4H2zM10 2h4v4h-4zM2 10h4v4H2z', color, 1.7) +
    line('M10 10h.01M14 14h.01M12 12h.01M14 10h.01M10 14h.01', color, 2),
);
