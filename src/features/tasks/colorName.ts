/*
 * Cuts an object down to its name and colour, and sets how each of the two is worded when a change
 * to it is told.
 */
import { getIntl } from '@/messages/catalogue';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/tasks';
import { asText, type Fields } from '@/records/changeRecord';
import { palette } from './palette';
import type { NamedColor } from './props';

export const toColorName = ({ name, color }: NamedColor): NamedColor => ({ name, color });

/** People know the colours by their numbers. */
function writeColor(color?: string) {
  // The first palette colour gives 1. For one outside the palette indexOf gives -1, so number is 0
  // and the colour is returned as it is.
  const number = (palette as readonly string[]).indexOf(color ?? '') + 1;
  return number ? getIntl().formatMessage(Messages.color, { number }) : color;
}

export const colorNameFields: Fields<NamedColor> = {
  name: [Lists.name, asText],
  color: [Messages.chosen_color, writeColor],
};
