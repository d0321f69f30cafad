/** The bytes of the file at an address that a picker, the camera or the file system gave; rejects without one. */
export type GetFileSize = (uri: string) => Promise<number>;
