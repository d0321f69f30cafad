import type { Company } from '.';

/**
 * What an area keeps in the company. It is made when it is first needed, and again after a reset.
 */
export function createPart<T>(create: (company: Company) => T) {
  const parts = new WeakMap<Company, { readonly part: T }>();
  return (company: Company): T => {
    const made = parts.get(company) ?? { part: create(company) };
    parts.set(company, made);
    return made.part;
  };
}
