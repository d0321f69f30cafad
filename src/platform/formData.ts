import type { Form } from './form';

/** A file goes as `{ uri, name, type }`: the system then streams it from where it lies. */
export async function toFormData({ parts }: Form): Promise<FormData> {
  const data = new FormData();
  // The types at hand are the browser's, which know no such files.
  for (const [name, value] of parts)
    data.append(name, typeof value === 'object' ? (value as unknown as Blob) : String(value));
  return data;
}
