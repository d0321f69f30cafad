import type { OtherTabs } from './otherTabs.types';

export const otherTabs: OtherTabs = {
  onChange: (wanted, changed) =>
    window.addEventListener('storage', ({ key, newValue }) => {
      if (key === wanted) changed(newValue);
    }),
};
