import { createContext } from 'react';

/** Lets a page show its discussion, which lies below the record, when somebody has added to it. */
export const Discussion = createContext({ place(_top: number) {}, reveal() {} });
