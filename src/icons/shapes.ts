import { paint } from '@/theme/palette';

/** The basic shapes of all drawings, as SVG markup: round corners, round line ends and flat colours. */

export const rect = (x: number, y: number, width: number, height: number, radius: number, color: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${color}"/>`;

export const dot = (x: number, y: number, radius: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;

export const shape = (path: string, color: string) => `<path d="${path}" fill="${color}"/>`;

export const line = (path: string, color: string, width = 5, dashes = '') =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${dashes && ` stroke-dasharray="${dashes}"`}/>`;

/** Outlines, as paths for `line` and `shape`. */
export const box = (x: number, y: number, width: number, height: number, radius: number) => {
  const corner = `a${radius} ${radius} 0 0 1 `;
  const [across, down] = [width - 2 * radius, height - 2 * radius];
  return `M${x + radius} ${y}h${across}${corner}${radius} ${radius}v${down}${corner}${-radius} ${radius}h${-across}${corner}${-radius} ${-radius}v${-down}${corner}${radius} ${-radius}z`;
};
export const round = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 1 ${2 * radius} 0a${radius} ${radius} 0 1 1 ${-2 * radius} 0z`;

export const place = (x: number, y: number, content: string, { turn = 0, scale = 1 } = {}) =>
  `<g transform="translate(${x} ${y})${turn ? ` rotate(${turn})` : ''}${scale === 1 ? '' : ` scale(${scale})`}">${content}</g>`;

/** Lines of text, too small to read. */
export const words = (x: number, y: number, widths: readonly number[], color: string = paint.grey) =>
  widths.map((width, row) => rect(x, y + row * 16, width, 8, 4, color)).join('');

export const tick = (x: number, y: number, color: string, scale = 1) =>
  place(x, y, line('M-8 0l6 6 10-11', color), { scale });

/** A white circle for an icon that floats beside the scene. */
export const badge = (x: number, y: number, sign: string) => place(x, y, dot(0, 0, 27, paint.white) + sign);
