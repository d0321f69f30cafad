import { useState } from 'react';

/** True from the first time that something is shown. */
export function useOpened(isShown: boolean) {
  const [opened, setOpened] = useState(isShown);
  if (isShown && !opened) setOpened(true);
  return opened;
}
