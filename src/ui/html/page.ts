import { theme } from '@/theme';
import { contentStyles } from './contentStyles';

interface Frame {
  /** The result of `loadFontFaces`. */
  readonly fonts: string;
  /** In pixels. */
  readonly fontSize?: number;
  readonly styles?: string;
}

/** Goes before the content of a page, and gives it the app's font and colours. */
export const createHead = ({ fonts, fontSize = 16, styles = '' }: Frame) =>
  `<style>${fonts}
html { font-size: ${fontSize}px; padding: ${theme.space.page}px; }
${contentStyles}${styles}</style>`;
