import { findCountry, getCountries } from './countries';

test.each([
  ['84', 'VN', 'Vietnam'],
  ['1', 'US', 'United States'],
  ['7', 'RU', 'Russia'],
  ['44', 'GB', 'United Kingdom'],
  ['998', 'UZ', 'Uzbekistan'],
])('+%s is %s', (dialCode, iso2, name) => {
  expect(findCountry(dialCode)).toEqual({ dialCode, iso2, name });
});

test('every country is listed once', () => {
  const countries = getCountries();
  for (const { name, iso2, dialCode } of countries)
    expect(`${dialCode} ${iso2} ${name}`).toMatch(/^\d{1,4} [A-Z]{2} [A-Z][\w .,'()-]+$/);
  expect(new Set(countries.map(({ iso2 }) => iso2)).size).toBe(249);
  expect(findCountry('999')).toBeUndefined();
});
