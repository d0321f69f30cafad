import { tellFailure } from '@/services/notices/failures';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { refresh } from '@/ui/refresh';

/** Sends a form that stays open until the service has it. Resolves to whether that is so. */
export async function postItem<T>(path: string, body: object, onSent: (item: T) => void) {
  try {
    const { data } = await behindSpinner(postRequest<T | undefined>(path, body));
    if (data) onSent(data);
    return Boolean(data);
  } catch (error) {
    tellFailure(error);
    // It may have arrived all the same.
    refresh();
    return false;
  }
}
