import type { OtherTabs } from './otherTabs.types';

/** Phones have no tabs. */
export const otherTabs: OtherTabs = { onChange() {}, announce() {}, areOpen: async () => false };
