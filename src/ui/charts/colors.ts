const HEX = /^#?([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})$/i;

/** Red, green and blue; undefined for anything but six hexadecimal digits. */
const hexToRgb = (text: unknown) =>
  typeof text === 'string'
    ? HEX.exec(text.trim())
        ?.slice(1)
        .map(channel => Number.parseInt(channel, 16))
    : undefined;

const toHex = (channel: number) => Math.round(channel).toString(16).padStart(2, '0');

/** A colour that the service has sent, if it is one. */
export function readColor(text: unknown) {
  const rgb = hexToRgb(text);
  return rgb && `#${rgb.map(toHex).join('')}`;
}

/** Shades of a colour, from strong to pale. */
export function generateColor(color: string, count: number): readonly string[] {
  const rgb = hexToRgb(color) ?? [0, 0, 0];
  const least = Math.min(...rgb);
  const strong = rgb.map(channel => toHex(channel - least)).join('');
  return Array.from({ length: count }, (_, at) => `#${strong}${toHex(255 * (1 - (0.9 * at) / count))}`);
}

/** What a translucent colour looks like on a card. */
export function onWhite(color: string) {
  const rgb = hexToRgb(color.slice(0, 7));
  const opacity = color.length > 7 ? Number.parseInt(color.slice(7), 16) / 255 : 1;
  return rgb ? `#${rgb.map(channel => toHex(255 - (255 - channel) * opacity)).join('')}` : color;
}

/** The edge of a shape, which shows on white even if the shape is pale. */
export const edgeOf = (color: string) =>
  `#${(hexToRgb(color.slice(0, 7)) ?? [0, 0, 0]).map(channel => toHex(channel * 0.6)).join('')}`;
