const RGB = /^rgba?\((\d+), *(\d+), *(\d+)/;

function readColor(color: string) {
  const rgb = RGB.exec(color)?.slice(1);
  if (rgb) return rgb.map(Number);
  const digits = color.replace('#', '');
  const hex = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  return hex.match(/../g)?.map(channel => Number.parseInt(channel, 16)) ?? [];
}

/** Whether white text is readable on a colour that the service sent. */
export function isDarkColor(color = '') {
  const [red = 255, green = 255, blue = 255] = readColor(color);
  return Math.sqrt(0.299 * red ** 2 + 0.587 * green ** 2 + 0.114 * blue ** 2) <= 170;
}
