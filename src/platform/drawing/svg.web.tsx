import type { SvgProps } from './svg.types';

/** Browsers draw the markup themselves. Of an attribute that occurs twice, they use the first: our size. */
export const Svg = ({ xml, width, height, label }: SvgProps) => (
  <span
    {...(label ? { role: 'img', 'aria-label': label } : { 'aria-hidden': true })}
    style={{ display: 'flex', flexShrink: 0, width, height }}
    dangerouslySetInnerHTML={{ __html: xml.replace('<svg', `<svg width="${width}" height="${height}"`) }}
  />
);
