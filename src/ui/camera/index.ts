/** They form one script: what two scripts share would be moved into that of the start. */
export { default as Camera } from './Camera';
export { LiveBar } from './CameraBar';
export { CameraGate } from './CameraGate';
export { default as ScanCode } from './ScanCode';
export { Scanner } from './Scanner';
