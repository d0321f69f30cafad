import { useEffect, useRef, useState } from 'react';

/** Whether one of several controls has the focus; moving from one to the next doesn't count as leaving. */
export function useFocusWithin(onChange?: (isFocused: boolean) => void) {
  const [isFocused, setFocused] = useState(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);

  function change(isNow: boolean) {
    setFocused(isNow);
    onChange?.(isNow);
  }

  return {
    isFocused,
    handlers: {
      onFocus() {
        clearTimeout(leaving.current);
        change(true);
      },
      onBlur() {
        leaving.current = setTimeout(() => change(false));
      },
    },
  };
}
