/** Does the work after all earlier work with the same name has ended, even if that runs in another tab. */
export type InTurn = <T>(name: string, work: () => Promise<T>) => Promise<T>;
