import type { Described } from './described.types';

export const described: Described = ids => ({ 'aria-describedby': ids });
