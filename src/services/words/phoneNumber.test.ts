import { isVietnamesePhoneNumber, toNationalNumber } from './phoneNumber';

test.each([
  ['901234567', true],
  ['0901234567', true],
  ['901-234-567', true],
  ['0901 234 567', true],
  ['(901)234567', true],
  ['0 901234567', true],
  [' 901234567 ', true],
  [' 0901234567', false],
  ['00901234567', false],
  ['84901234567', false],
  ['+84901234567', false],
  ['090123456', false],
  ['901--234567', false],
])('"%s" is a Vietnamese number: %s', (text, expected) => {
  expect(isVietnamesePhoneNumber(text)).toBe(expected);
});

test.each([
  ['0901234567', undefined, '901234567'],
  ['(090) 123-4567', undefined, '901234567'],
  ['+84901234567', '84', '901234567'],
  ['+840901234567', '84', '901234567'],
  ['849012345', '84', '849012345'],
  ['', '84', ''],
])('"%s" with dial code %s is %s after it', (text, dialCode, expected) => {
  expect(toNationalNumber(text, dialCode)).toBe(expected);
});
