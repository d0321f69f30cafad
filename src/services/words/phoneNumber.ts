const NINE_DIGITS = /^\(?\d{3}\)?[- ]?\d{3}[- ]?\d{3}$/;

/** Whether it looks like a Vietnamese number: nine digits, with or without a leading 0 and separators. */
export const isVietnamesePhoneNumber = (text: string) => NINE_DIGITS.test(text.replace(/^0/, '').trim());

/** The digits that follow the dial code, without leading zeros or separators. */
export const toNationalNumber = (text: string, dialCode = '') =>
  text.replace(`+${dialCode}`, '').replace(/\D/g, '').replace(/^0+/, '');

const WITH_DIAL_CODE = /^(\+?84)?(0?)([1-9]\d{8})$/;

/**
 * A number as it was typed or copied, without the spaces and invisible marks of other apps. Once it is complete,
 * it also loses the dial code, which people see beside it, and a Vietnamese one its separators.
 */
export function readPhoneNumber(text: string, dialCode: string) {
  const bare = text.replace(/[\s\p{Cf}]/gu, '');
  const prefix = `+${dialCode}`;
  if (dialCode !== '84')
    return bare.startsWith(prefix) && bare.length >= prefix.length + 7 ? bare.slice(prefix.length) : bare;
  const [, code, zero, number] = bare.replace(/[.()-]/g, '').match(WITH_DIAL_CODE) ?? [];
  if (!number) return bare;
  return (code ? '0' : zero) + number;
}
