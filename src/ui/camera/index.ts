/** Both come as one piece: what two pieces share would have to be there at the start already. */
export { default as Camera } from './Camera';
export { default as ScanCode } from './ScanCode';
