/** Opens the share sheet with a text, a link or the address of a file on this device. `title` says what a link is. */
export type Share = (content: string, title?: string) => Promise<'shared' | 'copied'>;
