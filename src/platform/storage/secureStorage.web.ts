/** Browsers have no storage that other scripts in the page can't read. */
export { storage as secureStorage } from '.';
