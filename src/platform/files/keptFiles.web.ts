import { links } from '../links';
import type { KeptFiles } from './keptFiles.types';

/** Browsers fetch, keep and show documents themselves, in a tab of their own. */
export const keptFiles: KeptFiles = {
  has: async () => true,
  async fetch() {},
  async open(_, url) {
    if (!(await links.open(url))) throw new Error('This address is not allowed');
  },
};
