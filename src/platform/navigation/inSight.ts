import { createContext } from 'react';

/** Whether all panes around something show. */
export const InSight = createContext(true);
