/*
 * Builds the 24 by 24 icons of a camera view, white unless `color` is passed. Each icon gives
 * `sign` a function from a colour to markup, and the component runs it whenever it renders.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { line, shape } from './shapes';

/** White, because these icons lie on pictures. */
const sign = (draw: (color: string) => string) => drawing(24, 24, draw, paint.white);

/**
 * Closed with z, so that another subpath can be appended to it.
 */
const bolt = 'M12.5 3L5 13.5h5.5L9.5 21 17 10.5h-5.5z';

export const IconFlash = sign(color => line(bolt, color, 1.8));
export const IconFlashAuto = sign(
  color => line(bolt, color, 1.8) + line('M17.5 21l2.25-6L22 21M18.3 19h2.9', color, 1.5),
);
/**
 * The slash joins the bolt's path data, so both are one stroke with the same colour and width.
 */
export const IconFlashOff = sign(color => line(`${bolt}M3.5 4l17 16`, color, 1.8));
export const IconSwitchCamera = sign(color =>
  line('M4 11a8 8 0 0 1 14-4.5L20 9M20 4v5h-5M20 13a8 8 0 0 1-14 4.5L4 15M4 20v-5h5', color, 1.8),
);
export const IconPerson = sign(color =>
  shape('M12 4a4 4 0 1 0 0 8a4 4 0 1 0 0-8zM4 20c0-3.6 3.3-6 8-6s8 2.4 8 6z', color),
);
export const IconWarningSign = sign(color => line('M12 4L2.5 20h19zM12 10v4.5M12 17.3v.1', color, 1.8));
