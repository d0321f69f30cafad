import { Svg } from '@/platform/drawing/svg';
import { paint } from '@/theme/palette';

export interface DrawingProps {
  readonly width?: number;
  readonly height?: number;
  readonly color?: string;
}

/** Makes a component from a drawing's own size, its markup for a given colour, and its default colour. */
export const drawing = (
  ownWidth: number,
  ownHeight: number,
  draw: (color: string) => string,
  ownColor: string = paint.ink,
) =>
  function Drawing({ width = ownWidth, height = ownHeight, color }: DrawingProps) {
    // Some colours come from the service. They may be empty, and must not break out of their attribute.
    const shapes = draw((color || ownColor).replaceAll('"', ''));
    const xml = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${ownWidth} ${ownHeight}" fill="none">${shapes}</svg>`;
    return <Svg width={width} height={height} xml={xml} />;
  };
