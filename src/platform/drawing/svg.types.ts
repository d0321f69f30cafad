export interface SvgProps {
  /** One of our own drawings. Never pass markup from outside: browsers insert it into the page as it is. */
  readonly xml: string;
  readonly width: number;
  readonly height: number;
  /** Without a label the drawing is decoration, and screen readers pass over it. */
  readonly label?: string;
}
