import { createContext } from 'react';

/** Whether the service has refused the form around a field: if it is required and empty, it then says so. */
export const Refused = createContext(false);
