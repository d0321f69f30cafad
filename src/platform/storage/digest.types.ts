/** The SHA-256 digest in lower-case hexadecimal digits. */
export type Digest = (text: string) => Promise<string>;

/** Sixteen random bytes, as text. */
export type CreateSalt = () => string;
