/** What the stand-in service uses of Node's modules. */
let ids = 0;
export const randomUUID = () => `session-${++ids}`;
/** Signs nothing: the tokens never leave this phone. */
export const createHmac = () => ({ update: (text: string) => ({ digest: () => String(text.length) }) });
export const STATUS_CODES: Readonly<Record<number, string>> = {
  401: 'Unauthorized',
  404: 'Not Found',
  500: 'Internal Server Error',
};
export const setTimeout = (ms: number) => new Promise(resolve => globalThis.setTimeout(resolve, ms));
export const join = (...parts: readonly string[]) => parts.join('/');
export const readdirSync = (folder: string) => FILES[folder.slice(1)] ?? [];
