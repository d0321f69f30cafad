/** Refuses a name that two tables define, because one of the two would silently be lost. */
export function mergeTables<Table extends object>(tables: readonly Table[]): Table {
  const merged = new Map<string, unknown>();
  for (const [name, value] of tables.flatMap(table => Object.entries(table))) {
    if (merged.has(name)) throw new Error(`"${name}" is defined twice.`);
    merged.set(name, value);
  }
  return Object.fromEntries(merged) as Table;
}
