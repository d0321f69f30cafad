/**
 * Does the work unless work of this name is under way, in another tab of the browser too.
 * Undefined when it was.
 */
export type Alone = <T>(name: string, work: () => Promise<T>) => Promise<T | undefined>;
