const NINE_DIGITS = /^\(?\d{3}\)?[- ]?\d{3}[- ]?\d{3}$/;

/** Whether it looks like a Vietnamese number: nine digits, with or without a leading 0 and separators. */
export const isVietnamesePhoneNumber = (text: string) => NINE_DIGITS.test(text.replace(/^0/, '').trim());

/** The digits that follow the dial code, without leading zeros or separators. */
export const toNationalNumber = (text: string, dialCode = '') =>
  text.replace(`+${dialCode}`, '').replace(/\D/g, '').replace(/^0+/, '');
