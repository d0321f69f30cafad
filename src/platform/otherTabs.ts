import type { OtherTabs } from './otherTabs.types';

/** A phone runs the app once. */
export const otherTabs: OtherTabs = { onChange() {} };
