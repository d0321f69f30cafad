import { useEffect } from 'react';
import { navigation } from './commands';
import { canGoBack, getShown, useShown } from './shown';

const OPEN = 'open';

/** Set while the browser carries out a step that we asked for: it does so later, and tells as if the user had. */
let isStepping = false;

function step(by: 1 | -1) {
  isStepping = true;
  window.history.go(by);
}

/** One extra history entry stands ready for the back button as long as something can close. */
function settle() {
  const isReady = window.history.state === OPEN;
  if (isStepping || isReady === canGoBack(getShown())) return;
  if (isReady) step(-1);
  else window.history.pushState(OPEN, '');
}

function onPopState() {
  if (isStepping || window.history.state === OPEN) {
    isStepping = false;
    return settle();
  }
  navigation.back();
  // Returning to the extra entry, not adding another: browsers skip those that were added without a press.
  if (canGoBack(getShown())) step(1);
}

function onKeyDown({ key, isComposing, repeat }: KeyboardEvent) {
  if (key === 'Escape' && !isComposing && !repeat) navigation.back();
}

/** The browser's back button and the Escape key do what the back key does on a phone. */
export function useWayBack() {
  const canClose = useShown(canGoBack);
  useEffect(settle, [canClose]);
  useEffect(() => {
    window.addEventListener('popstate', onPopState);
    // Text fields keep their keys to themselves, so this listens before they do.
    window.addEventListener('keydown', onKeyDown, true);
    return () => {
      window.removeEventListener('popstate', onPopState);
      window.removeEventListener('keydown', onKeyDown, true);
    };
  }, []);
}
