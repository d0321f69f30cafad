/** Opens the share sheet with a text, a link or the address of a file on this device. */
export type Share = (content: string) => Promise<'shared' | 'copied'>;
