/** Files are stored under the names that people gave them, and Android fetches nothing whose address has a blank. */
export const toAddress = (url: string) => url.replace(/[^!-~]+/gu, encodeURIComponent);
