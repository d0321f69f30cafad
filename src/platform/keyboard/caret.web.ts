import type { KeepCaret, KeepSelected } from './caret.types';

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

/** The tab key selects all, so that typing replaces it. */
export const keepSelected: KeepSelected = ({ target }) => {
  const input = target as unknown as HTMLInputElement;
  const isSelected = input.selectionStart === 0 && input.selectionEnd === input.value.length;
  if (isSelected) queueMicrotask(() => input.select());
};
