/** They form one script: what two scripts share would be moved into that of the start. */
export { default as Camera } from './Camera';
export { default as ScanCode } from './ScanCode';
export { Scanner } from './Scanner';
