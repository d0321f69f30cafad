import { isVietnamesePhoneNumber, readPhoneNumber, toNationalNumber } from './phoneNumber';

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

test.each([
  ['\u202a+84 901 000 001\u202c', '84', '0901000001'],
  ['84901000001', '84', '0901000001'],
  ['+840901000001', '84', '0901000001'],
  ['0901.000.001', '84', '0901000001'],
  ['(090) 100-0001', '84', '0901000001'],
  ['841 234 567', '84', '841234567'],
  ['+8490100', '84', '+8490100'],
  ['+1 415 555 0100', '84', '+14155550100'],
  ['+1 415 555 0100', '1', '4155550100'],
  ['+1 415', '1', '+1415'],
])('"%s" beside the dial code %s is read as %s', (text, dialCode, expected) => {
  expect(readPhoneNumber(text, dialCode)).toBe(expected);
});
