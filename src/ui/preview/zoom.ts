export interface Point {
  readonly x: number;
  readonly y: number;
}

/** How a picture is moved from the middle of its frame, and how much it is enlarged. */
export interface Zoom extends Point {
  readonly scale: number;
}

export const whole: Zoom = { x: 0, y: 0, scale: 1 };
const MAX = 5;

const within = (value: number, limit: number) => Math.min(limit, Math.max(-limit, value));

/**
 * Enlarges the picture and moves the place that was at `from` to `to`. Both are measured from the middle of the
 * frame, which the picture never leaves empty.
 */
export function zoomBy(
  { x, y, scale }: Zoom,
  factor: number,
  { from, to, frame }: { readonly from: Point; readonly to: Point; readonly frame: Point },
): Zoom {
  const next = Math.min(MAX, Math.max(1, scale * factor));
  const grown = next / scale;
  return {
    scale: next,
    x: within(to.x - (from.x - x) * grown, (frame.x * (next - 1)) / 2),
    y: within(to.y - (from.y - y) * grown, (frame.y * (next - 1)) / 2),
  };
}
