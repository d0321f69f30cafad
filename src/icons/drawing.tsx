import { Svg } from '@/platform/svg';
import { paint } from './palette';

export interface DrawingProps {
  readonly width?: number;
  readonly height?: number;
  readonly color?: string;
}

/** A drawing is data: its own size, the markup that takes the colour, and the colour it has by itself. */
export const drawing = (
  ownWidth: number,
  ownHeight: number,
  draw: (color: string) => string,
  ownColor: string = paint.ink,
) =>
  function Drawing({ width = ownWidth, height = ownHeight, color }: DrawingProps) {
    // Some colours come from the service: they may be empty, and none may leave its attribute.
    const shapes = draw((color || ownColor).replaceAll('"', ''));
    const xml = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${ownWidth} ${ownHeight}" fill="none">${shapes}</svg>`;
    return <Svg width={width} height={height} xml={xml} />;
  };
