import { createContext } from 'react';

/** The id of the screen around. Dialogs lie in none. */
export const ComponentId = createContext('');
