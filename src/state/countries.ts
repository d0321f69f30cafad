export interface Country {
  readonly name: string;
  readonly iso2: string;
  readonly dialCode: string;
}

export const findCountry = (_dialCode: string): Country | undefined => undefined;
