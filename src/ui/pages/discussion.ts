import { createContext } from 'react';

/** The page of a discussion. It shows the discussion, which lies below the record, when somebody has added to it. */
export const Discussion = createContext({ componentId: '', place(_top: number) {}, reveal() {} });
