import { createContext, useState } from 'react';
import { RestError } from '@/services/rest/restError';

/** Whether the service has refused the form around a field: if it is required and empty, it then says so. */
export const Refused = createContext(false);

/** For a form that leaves its check to the service. `heed` passes on what is sent; `FormPage` needs `isRefused`. */
export function useRefusal() {
  const [isRefused, setRefused] = useState(false);
  const heed = <T>(sending: Promise<T>) =>
    sending.catch(error => {
      if (error instanceof RestError && error.error_code) setRefused(true);
      throw error;
    });
  return { isRefused, heed };
}
