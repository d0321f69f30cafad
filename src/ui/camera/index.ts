/** Both form one chunk: the bundler would move what two chunks share into the start-up bundle. */
export { default as Camera } from './Camera';
export { default as ScanCode } from './ScanCode';
