export { navigation } from './commands';
export { loadScreen, registerLoaded, registerScreen } from './screens';
export { getShown, isUnsaved, listen, topScreen, untilAllIsSaved, useShown, whileSending } from './shown';
export type * from './types';
export { turnPage } from './watchTop';
