import type { SvgProps } from './svg.types';

/** The browser draws the markup by itself. Of two attributes with one name it takes the first. */
export const Svg = ({ xml, width, height, label }: SvgProps) => (
  <span
    {...(label ? { role: 'img', 'aria-label': label } : { 'aria-hidden': true })}
    style={{ display: 'flex', flexShrink: 0, width, height }}
    dangerouslySetInnerHTML={{ __html: xml.replace('<svg', `<svg width="${width}" height="${height}"`) }}
  />
);
