import type { Company } from '.';

/** The same lists and tables without their rows. */
function empty(part: unknown): unknown {
  if (Array.isArray(part)) return [];
  if (part instanceof Map) return new Map();
  if (part instanceof Set) return new Set();
  return Object.fromEntries(Object.entries(part as object).map(([name, rows]) => [name, empty(rows)]));
}

/**
 * What an area keeps in the company. It is made when it is first needed, and again after a reset. Companies that are
 * founded later have their own, which begins empty.
 */
export function createPart<T>(create: (company: Company) => T) {
  const parts = new WeakMap<Company, { readonly part: T }>();
  return (company: Company): T => {
    const made = parts.get(company) ?? {
      part: company.first ? (empty(create(company.first)) as T) : create(company),
    };
    parts.set(company, made);
    return made.part;
  };
}

/** The same for what belongs to people, wherever they work. */
export function createSharedPart<T>(create: () => T) {
  const partOf = createPart(create);
  return (company: Company) => partOf(company.first ?? company);
}
