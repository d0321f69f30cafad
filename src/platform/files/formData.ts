import type { Form } from './form';

/** Files are added as `{ uri, name, type }`, so that the system reads them directly from the disk. */
export async function toFormData({ parts }: Form): Promise<FormData> {
  const data = new FormData();
  // The available types are those of browsers, which don't know such files.
  for (const [name, value] of parts)
    data.append(name, typeof value === 'object' ? (value as unknown as Blob) : String(value));
  return data;
}
