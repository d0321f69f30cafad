import { line, shape } from './shapes';

type Point = readonly [x: number, y: number];

export const corners = (x: number, y: number, width: number, height: number): readonly Point[] => [
  [x, y],
  [x + width, y],
  [x + width, y + height],
  [x, y + height],
];

/** The outline of a circle, or of a slice of it between two angles. */
export function slice(x: number, y: number, radius: number, from = 0, to = 360): readonly Point[] {
  const rim = Array.from({ length: 33 }, (_, step): Point => {
    const angle = ((from + ((to - from) * step) / 32) * Math.PI) / 180;
    return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)];
  });
  return to - from < 360 ? [[x, y], ...rim] : rim;
}

const text = (x: number, y: number) => `${x.toFixed(1)} ${y.toFixed(1)}`;

/** Fills a convex outline with slanted strokes, drawn back and forth as one line. */
export function hatching(outline: readonly Point[], color: string, gap = 3, width = 1.4) {
  const slants = outline.map(([x, y]) => x + y);
  const strokes: string[] = [];
  for (let slant = Math.min(...slants) + gap; slant < Math.max(...slants); slant += gap) {
    const ends = outline.flatMap(([x, y], index) => {
      const [nextX, nextY] = outline[(index + 1) % outline.length] ?? [x, y];
      const part = (slant - x - y) / (nextX + nextY - x - y);
      return part > 0 && part <= 1 ? [text(x + part * (nextX - x), y + part * (nextY - y))] : [];
    });
    strokes.push(...(strokes.length % 4 ? ends.reverse() : ends));
  }
  return line(`M${strokes.join('L')}`, color, width);
}

/** A pale shape with pencil strokes on it. */
export function pencilled(outline: readonly Point[], ground: string, color: string) {
  const path = `M${outline.map(([x, y]) => text(x, y)).join('L')}z`;
  return shape(path, ground) + line(path, ground, 1.5) + hatching(outline, color);
}
