export type Data = Readonly<Record<string, unknown>>;

/** A part of what a notification holds. Empty if it isn't a record. */
export const toRecord = (value: unknown): Data => (typeof value === 'object' && value ? (value as Data) : {});
