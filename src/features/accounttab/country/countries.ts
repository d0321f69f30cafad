import { type Country, getCountries } from '@/state/countries';

interface CountryGroup {
  /** The first letter of its countries. */
  readonly title: string;
  readonly data: readonly Country[];
}

let groups: readonly CountryGroup[] | undefined;

function groupByLetter(): readonly CountryGroup[] {
  const countries = [...getCountries()].sort((a, b) => (a.name < b.name ? -1 : 1));
  const letters = new Set(countries.map(({ name }) => name.charAt(0)));
  return [...letters].map(title => ({ title, data: countries.filter(({ name }) => name.startsWith(title)) }));
}

/** All countries from A to Z, grouped by their first letter. */
export function getAllCountries() {
  groups ??= groupByLetter();
  return groups;
}

/** The countries whose names start with the text, in the group of their first letter. */
export function getCountriesWithTextSearching(search: string): readonly CountryGroup[] {
  const start = search.toLowerCase();
  return getAllCountries()
    .filter(({ title }) => title.toLowerCase() === start.charAt(0))
    .map(({ title, data }) => ({
      title,
      data: data.filter(({ name }) => name.toLowerCase().startsWith(start)),
    }));
}
