import type { Push } from './push.types';

export const push: Push = {
  init() {},
  onForeground() {},
  onOpened() {},
  async askPermission() {},
  getState: async () => null,
  setExternalUserId() {},
  removeExternalUserId() {},
  sendTags() {},
  getTags: async () => ({}),
  deleteTags() {},
};
