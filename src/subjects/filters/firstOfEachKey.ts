/** The service groups shifts by a key, and one shift of each group is enough. */
export function firstOfEachKey<T>(data: unknown): readonly T[] {
  if (!(data instanceof Object) || Array.isArray(data)) return [];
  const lists: readonly (readonly T[])[] = Object.values(data);
  return lists.flatMap(([first]) => first ?? []);
}
