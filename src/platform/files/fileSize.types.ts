/**
 * The size of a file in bytes, by the address that a picker, the camera or the file system returned. Rejects
 * if there is no such file.
 */
export type GetFileSize = (uri: string) => Promise<number>;
