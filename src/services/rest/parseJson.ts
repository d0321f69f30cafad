/** Keeps the keys, so that a field that was cleared also replaces its former value where records are merged. */
function clearNulls(parent: Record<string, unknown>) {
  for (const [key, value] of Object.entries(parent))
    if (value === null) parent[key] = undefined;
    else if (typeof value === 'object') clearNulls(value as Record<string, unknown>);
}

/** Null becomes undefined, at any depth: the service sends it for whatever has no value. */
export function parseJson(text: string): unknown {
  let root: { value: unknown };
  try {
    root = { value: JSON.parse(text) };
  } catch {
    throw new Error('JSON content could not be parsed');
  }
  clearNulls(root);
  return root.value;
}
