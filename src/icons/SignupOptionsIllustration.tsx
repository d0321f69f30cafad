/*
 * Assembles a street of buildings with a crane and clouds from SVG fragments. The buildings all
 * end at y 226, where the ground line runs, so changing the top of one means changing its height
 * as well.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { writing } from './letters';
import { line, place, rect, shape } from './shapes';

const blue = '#4791FF';
const sky = '#A3C8FF';
const haze = '#D1E3FF';

/**
 * Each row is one dashed line: windows 6 wide with gaps of 12. Leaving out the last gap makes 4
 * columns 4 * 18 - 12 = 60 long, which ends exactly with a window.
 */
const windows = (x: number, y: number, columns: number, rows: number, color: string) =>
  line(
    Array.from({ length: rows }, (_, row) => `M${x} ${y + row * 18}h${columns * 18 - 12}`).join(''),
    color,
    8,
    '6 12',
  );

const cloud = shape('M12 28a12 12 0 0 1 1-24 16 16 0 0 1 29 4 10 10 0 0 1 3 20z', paint.white);

const crane =
  line('M42 224V52M54 224V52M42 210l12-14-12-14 12-14-12-14 12-14-12-14 12-14-12-14 12-14-12-14', sky, 2.5) +
  line('M14 52h100M48 30v22M18 50l30-20 62 20', blue, 3) +
  rect(12, 52, 18, 14, 3, blue) +
  line('M98 54v26', blue, 2) +
  rect(88, 80, 20, 12, 3, blue);

/**
 * The company's building comes after its neighbours and covers their inner edges, such as x 116 to
 * 124 on the left.
 */
const Picture = drawing(
  323,
  249,
  () =>
    rect(0, 0, 323, 249, 20, '#EDF4FF') +
    place(222, 26, cloud) +
    place(262, 70, cloud, { scale: 0.7 }) +
    rect(20, 168, 46, 58, 4, haze) +
    rect(252, 144, 48, 82, 4, haze) +
    crane +
    rect(72, 128, 52, 98, 4, sky) +
    windows(82, 146, 2, 4, paint.white) +
    rect(204, 108, 54, 118, 4, sky) +
    windows(223, 126, 2, 5, paint.white) +
    writing(125, 44, 'COMPANY', blue, 2.2) +
    line('M136 70v-6M192 70v-6M122 62h84', blue, 3) +
    rect(116, 72, 96, 154, 6, blue) +
    windows(133, 90, 4, 6, haze) +
    rect(150, 200, 28, 26, 4, paint.white) +
    line('M14 226h295', paint.ink, 4),
);

/** A company among its neighbours. */
export const SignupOptionsIllustration = ({ width = 323 }: { readonly width?: number }) => (
  <Picture width={width} height={(width * 249) / 323} />
);
