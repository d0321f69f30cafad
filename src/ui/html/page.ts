import { theme } from '../theme';
import { contentStyles } from './contentStyles';

export interface Frame {
  /** From `loadFontFaces`. */
  readonly fonts: string;
  /** In pixels. */
  readonly fontSize?: number;
  readonly styles?: string;
}

/** Stands before a page's content, and gives it the app's typeface and colours. */
export const createHead = ({ fonts, fontSize = 16, styles = '' }: Frame) =>
  `<style>${fonts}
html { font-size: ${fontSize}px; padding: ${theme.contentPadding}px; }
${contentStyles}${styles}</style>`;
