const NINE_DIGITS = /^\(?\d{3}\)?[- ]?\d{3}[- ]?\d{3}$/;

/** As people write it at home: nine digits, with or without the leading 0, in groups or not. */
export const isVietnamesePhoneNumber = (text: string) => NINE_DIGITS.test(text.replace(/^0/, '').trim());

/** The digits that follow a dial code: without the code itself, leading zeros and what separates groups. */
export const toNationalNumber = (text: string, dialCode = '') =>
  text.replace(`+${dialCode}`, '').replace(/\D/g, '').replace(/^0+/, '');
