import { Svg } from '@/platform/drawing/svg';

interface Props {
  readonly x?: number;
  readonly width: number;
  readonly height: number;
  /** Shapes in the coordinates of the whole chart. Texts from outside have no place here. */
  readonly shapes: string;
}

/** Draws a part of a chart. Phones keep each drawing as a picture, and a long chart would be too large for one. */
export const Canvas = ({ x = 0, width, height, shapes }: Props) => (
  <Svg
    width={width}
    height={height}
    xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="${x} 0 ${width} ${height}" fill="none">${shapes}</svg>`}
  />
);
