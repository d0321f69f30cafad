import { Svg } from '@/platform/drawing/svg';
import { paint } from '@/theme/palette';

export interface DrawingProps {
  readonly width?: number;
  readonly height?: number;
  readonly color?: string;
  /** For drawings whose `frame` has one. */
  readonly diff?: number;
}

/**
 * What a drawing does in another size than its own: the whole of it grows, `shrunk` by `diff`, or it keeps its
 * scale at the top left and the room around it changes. `diff` then adds room or, if cropped, takes away what is
 * empty on one side.
 */
export type Frame = 'whole' | 'shrunk' | 'room' | 'margin' | 'croppedWidth' | 'croppedHeight';

type Size = readonly [width: number, height: number];

function viewBox(frame: Frame, [ownWidth, ownHeight]: Size, [width, height]: Size, diff: number) {
  switch (frame) {
    case 'whole':
      return [0, 0, ownWidth, ownHeight];
    case 'shrunk':
      return [0, 0, ownWidth + diff, ownHeight + diff];
    case 'room':
      return [0, 0, width + diff, height + diff];
    case 'margin':
      return [-diff / 4, -diff / 4, width + diff, height + diff];
    case 'croppedWidth':
      return [0, 0, width - diff, ownHeight];
    case 'croppedHeight':
      return [0, 0, ownWidth, height - diff];
  }
}

/** Makes a component from a drawing's own size, its markup for a given colour, and its default colour. */
export const drawing = (
  ownWidth: number,
  ownHeight: number,
  draw: (color: string) => string,
  ownColor: string = paint.ink,
  frame: Frame = 'whole',
  ownDiff = 0,
) =>
  function Drawing({ width = ownWidth, height = ownHeight, color, diff = ownDiff }: DrawingProps) {
    // Some colours come from the service. They may be empty, and must not break out of their attribute.
    const shapes = draw((color || ownColor).replaceAll('"', ''));
    const box = viewBox(frame, [ownWidth, ownHeight], [width, height], diff).join(' ');
    const xml = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}" fill="none">${shapes}</svg>`;
    return <Svg width={width} height={height} xml={xml} />;
  };
