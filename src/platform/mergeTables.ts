type Table<T> = Readonly<Record<string, T>>;

/** Refuses a name that two tables define, because one of the two would silently be lost. */
export function mergeTables<T>(tables: readonly Table<T>[]): Table<T> {
  const merged = new Map<string, T>();
  for (const [name, value] of tables.flatMap(table => Object.entries(table))) {
    if (merged.has(name)) throw new Error(`"${name}" is defined twice.`);
    merged.set(name, value);
  }
  return Object.fromEntries(merged);
}
