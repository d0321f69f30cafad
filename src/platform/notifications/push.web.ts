import type { Push } from './push.types';

export const push: Push = {
  init() {},
  onForeground() {},
  onOpened() {},
  async askPermission() {},
  setExternalUserId() {},
  removeExternalUserId() {},
  sendTags() {},
  getTags: async () => ({}),
  deleteTags() {},
};
