export interface SvgProps {
  /** One of our own drawings, never markup from outside: the browser takes it in as it is. */
  readonly xml: string;
  readonly width: number;
  readonly height: number;
  /** Without a label the drawing is decoration, and screen readers pass over it. */
  readonly label?: string;
}
