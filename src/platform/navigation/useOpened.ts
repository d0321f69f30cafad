import { useState } from 'react';

/** True once `isShown` has been true. */
export function useOpened(isShown: boolean) {
  const [opened, setOpened] = useState(isShown);
  if (isShown && !opened) setOpened(true);
  return opened;
}
