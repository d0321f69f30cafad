/** Does the work once all earlier work of this name has ended, in other tabs of the browser too. */
export type InTurn = <T>(name: string, work: () => Promise<T>) => Promise<T>;
