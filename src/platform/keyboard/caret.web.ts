import type { KeepCaret } from './caret.types';

export const keepCaret: KeepCaret = {
  onChange({ target }) {
    const input = target as unknown as HTMLInputElement;
    const fromEnd = input.value.length - (input.selectionEnd ?? input.value.length);
    // React has put the formatted text into the field by then.
    queueMicrotask(() => {
      const at = Math.max(0, input.value.length - fromEnd);
      input.setSelectionRange(at, at);
    });
  },
};
