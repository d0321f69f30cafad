import { File as KeptFile } from 'expo-file-system';
import type { Form } from '@/platform/files/form';

/** Replaces `@/platform/files/formData`. Phones read the files of a form by themselves, but Node doesn't. */
export async function toFormData({ parts }: Form) {
  const data = new FormData();
  for (const [name, value] of parts) {
    if (typeof value !== 'object') data.append(name, String(value));
    else
      data.append(name, new File([await new KeptFile(value.uri).text()], value.name, { type: value.type }));
  }
  return data;
}
