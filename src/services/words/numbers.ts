const group = (whole: string) => whole.replace(/\B(?=(\d{3})+$)/g, ',');

/** Half a cent goes up. Multiplied by 100, 9.075 would come out a little below 907.5, so the point is moved in the text. */
function round(value: number, places: number) {
  const moved = Number(`${value}e${places}`);
  return Math.round(Number.isNaN(moved) ? value * 10 ** places : moved) / 10 ** places;
}

const toNumber = (value: unknown) => {
  const number = Number(value);
  return Number.isFinite(number) ? number : 0;
};

/** What a computed sum is meant to be: 6500000 * 1.15 comes out a little below 7475000, and 0.1 + 0.2 - 0.3 above 0. */
export function withoutError(sum: number) {
  if (Number.isInteger(sum)) return sum;
  return Math.abs(sum) < 1e-6 ? 0 : Number(sum.toPrecision(15));
}

/** Formats a number like "12,345.60". Values of one or two characters stay as they are, without decimals. */
export function number_format(value?: number | string | null, decimals = 0, dropZeroDecimals = false) {
  const text = String(value ?? '');
  if (text && text.length < 3) return text;
  const [whole = '', fraction] = round(toNumber(value), decimals).toFixed(decimals).split('.');
  const isWhole = !fraction || (dropZeroDecimals && Number(fraction) === 0);
  return isWhole ? group(whole) : `${group(whole)}.${fraction}`;
}

/** Formats money like "1,234.5". Also works while it is being typed: "1,234." and "1,234.0" stay. */
export function numberWithCommas(value?: number | string | null) {
  const text = String(value ?? '');
  if (!text || (typeof value === 'string' && text.includes('-'))) return text;
  // Drop everything from a second decimal point on.
  const number = text.replace(/^([^.]*\.[^.]*)\..*/, '$1');
  const typing = /\.0?$/.exec(number)?.[0] ?? '';
  const [whole = '', fraction] = String(round(toNumber(number), 2)).split('.');
  return group(whole) + (fraction ? `.${fraction}` : typing);
}

/** "1,234,500 ₫", never on two lines */
export const writeMoney = (value?: number | string | null, unit = '') =>
  [numberWithCommas(value), unit].filter(Boolean).join('\u00a0');

/** Does the same for sums within a text of the service. */
export const keepCurrency = (text?: string) => text?.replace(/(\d) (?=\p{Sc})/gu, '$1\u00a0');

/** Separates the thousands, and keeps all digits as they were typed. */
export function formatDecimalNumberWithoutRoundUp(value: number | string = '') {
  const [whole = '', ...fraction] = String(value).split('.');
  return [group(whole), ...fraction].join('.');
}
