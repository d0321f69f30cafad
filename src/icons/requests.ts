/*
 * Turns one path for each request type into an icon. `sign` fixes the size and the line width of
 * 1.5 and passes no colour, so an icon can differ only in its path and its frame. Solid parts are
 * made from lines as well, since nothing here is filled.
 */
import { drawing, type Frame } from './drawing';
import { box, line, round } from './shapes';

/**
 * Icons of the request types, drawn as lines on an 18 × 18 square. They also appear in white on coloured
 * circles, so they have no white parts. Those that can be cropped lie at the top or at the left.
 */
const sign = (path: string, frame?: Frame) =>
  drawing(18, 18, color => line(path, color, 1.5), undefined, frame);

export const IconRequestBusinessTrip = sign(
  `${box(1.5, 5, 15, 10.5, 2)}M6 5V3.5A1.5 1.5 0 0 1 7.5 2h3A1.5 1.5 0 0 1 12 3.5V5M1.5 9.5h5.5M11 9.5h5.5M9 8.5v2`,
);
export const IconRequestRegisterShift = sign(
  `${box(2, 3.5, 14, 12.5, 2.5)}M6 1.8v3.4M12 1.8v3.4M9 7.5v5M6.5 10h5`,
);
/**
 * Only the left shoulder is drawn, up to 6.5, because the clock begins at 9.3.
 */
export const IconRequestLateSoon = sign(
  `${round(6.8, 4.8, 2.8)}M1.5 15.5c0-3 2-5 5-5${round(13, 12.8, 3.7)}M13 11v1.9l1.2.7`,
);
/**
 * The rising track breaks off between 7.5, 11 and 10.3, 7, so the falling one seems to pass over
 * it.
 */
export const IconRequestChangeShift = sign(
  'M2 5h2.3c4.2 0 5 8 9.2 8H16M2 13h2.3c1.4 0 2.4-.9 3.2-2M10.3 7c.8-1.1 1.8-2 3.2-2H16M13.7 2.7L16 5l-2.3 2.3M13.7 10.7L16 13l-2.3 2.3',
);
export const IconRequestBonus = sign(
  'M5.5 2.5h7v5a3.5 3.5 0 0 1-7 0zM5.5 4H2.5c0 2.8 1.1 4.3 3.2 4.6M12.5 4h3c0 2.8-1.1 4.3-3.2 4.6M9 11v4M6 15.5h6',
);
export const IconRequestPurchase = sign(
  `M1.5 2.5h1.6a1 1 0 0 1 1 .8l1.5 7.9h8.2a1 1 0 0 0 1-.8l1.2-5.2H4.6${round(6.7, 14.7, 0.8)}${round(12.8, 14.7, 0.8)}`,
);
export const IconRequestBorrowItems = sign('M2 6.7l7-4.2 7 4.2zM4 9.5v3.5M9 9.5v3.5M14 9.5v3.5M2 15.7h14');
export const IconRequestOnleave = sign(
  `M1.5 3.5v11.5M1.5 12.2h15V15M16.5 12.2V9.7a2 2 0 0 0-2-2H8v4.5${round(4.7, 8.8, 1.2)}`,
);
export const IconRequestQuitWork = sign('M9 2v6.5M5.4 4.2a6.4 6.4 0 1 0 7.2 0');
export const IconRequestMeal = sign(
  'M1.5 7h6l-.7 8.5H2.2zM4.5 7l.8-4.5h1.9M10 10.2a3.3 3 0 0 1 6.6 0zM10 12.8h6.6M10.4 15.5h5.8',
);
export const IconRequestBorrowVehicle = sign(
  `${round(4, 12.7, 2.7)}${round(14, 12.7, 2.7)}M9.2 13.5v-2.7L6.7 8.6l3.3-3 1.8 2.6h2.4${round(12.2, 2.9, 0.7)}`,
);
export const IconRequestEmployeeShift = sign(
  'M14.5 8a6.5 6.5 0 1 0-6.5 6.5M8 4.5V8l2.2 1.4M13.7 11v5.4M11 13.7h5.4',
);
/**
 * The box starts at 0.75, half the line's width, so its stroke just touches the edge of the
 * square. It ends at 11.25, above the part that is left empty.
 */
export const IconRequestAdvance = sign(
  `${box(0.75, 0.75, 16.5, 10.5, 2)}${round(9, 6, 1.9)}M4 6h.01M14 6h.01`,
  'croppedHeight',
);
export const IconRequestPayment = sign(
  `${box(0.75, 0.75, 16.5, 12, 2)}M.75 4.8h16.5M3.9 9.2h3`,
  'croppedHeight',
);
export const IconRequestDiscipline = sign(
  'M5 8.5V.8H1.5v7.7zM5 1h7.6a2 2 0 0 1 1.9 1.4l1.4 4.3a1.8 1.8 0 0 1-1.7 2.3h-3.9l.6 2.2a1.5 1.5 0 0 1-2.7 1.2L5 8.5',
  'croppedHeight',
);
export const IconRequestGeneralForm = sign(
  'M8 1.2H2.8a2 2 0 0 0-2 2v11.6a2 2 0 0 0 2 2h8a2 2 0 0 0 2-2V6zM8 1.2V6h4.8M4 9.7h5.6M4 13h5.6',
  'croppedWidth',
);
/**
 * The torn edge takes six steps of 2, from 12.8 back to 0.8, and ends at the height where it
 * began, 16.7.
 */
export const IconRequestPaymentCost = sign(
  'M2.8 1.2h8a2 2 0 0 1 2 2v13.5l-2-1.5-2 1.5-2-1.5-2 1.5-2-1.5-2 1.5V3.2a2 2 0 0 1 2-2zM4 5.5h5.6M4 9h5.6',
  'croppedWidth',
);
/**
 * The arc covers three quarters of the circle, and three dots stand for the quarter at the upper
 * left.
 */
export const IconRequestOvertime = sign(
  'M9 2a7 7 0 1 1-7 7M9 5.2V9l2.5 1.6M2.5 6.3h.01M4.1 4.1h.01M6.3 2.5h.01',
);
