/** Browsers have no store that other scripts of the page can't read. */
export { storage as secureStorage } from './storage';
