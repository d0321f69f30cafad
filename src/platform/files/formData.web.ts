/*
 * Builds the browser's form, fetching the content behind each file's address. Files are awaited
 * one by one, which keeps the parts in order.
 */
import type { Form } from './form';

export async function toFormData({ parts }: Form): Promise<FormData> {
  const data = new FormData();
  for (const [name, value] of parts) {
    if (typeof value !== 'object') data.append(name, String(value));
    else
      data.append(name, new File([await (await fetch(value.uri)).blob()], value.name, { type: value.type }));
  }
  return data;
}
