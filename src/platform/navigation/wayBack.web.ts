import { useEffect } from 'react';
import { isLeaving } from '../app/updates';
import { isOpeningApp } from '../links';
import { navigation } from './commands';
import { canGoBack, getShown, isAnyUnsaved, useShown } from './shown';

const OPEN = 'open';

/**
 * True while the browser carries out a step that we have asked for. It does so later, and sends the same
 * event as for a step by the user.
 */
let isStepping = false;

function step(by: 1 | -1) {
  isStepping = true;
  window.history.go(by);
}

/** Keeps one extra history entry for the back button for as long as there is something to close. */
function settle() {
  const isReady = window.history.state === OPEN;
  if (isStepping || isLeaving() || isReady === canGoBack(getShown())) return;
  if (isReady) step(-1);
  else window.history.pushState(OPEN, '');
}

function onPopState() {
  if (isStepping || window.history.state === OPEN) {
    isStepping = false;
    return settle();
  }
  navigation.back();
  // Return to the extra entry instead of adding another: browsers skip entries that were added without a
  // press.
  if (canGoBack(getShown()) && !isLeaving()) step(1);
}

function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing || event.repeat) return;
  // A control may take the key for itself, such as a card that is being moved.
  setTimeout(() => event.defaultPrevented || navigation.back());
}

/** The browser then asks in its own words before it closes the page or loads it again. */
function onBeforeUnload(event: BeforeUnloadEvent) {
  if (isAnyUnsaved() && !isOpeningApp()) event.preventDefault();
}

/** The browser's back button and the Escape key do what the back key does on a phone. */
export function useWayBack() {
  const canClose = useShown(canGoBack);
  useEffect(settle, [canClose]);
  useEffect(() => {
    window.addEventListener('beforeunload', onBeforeUnload);
    window.addEventListener('popstate', onPopState);
    // Text fields don't pass their keys on, so this has to listen before they do.
    window.addEventListener('keydown', onKeyDown, true);
    return () => {
      window.removeEventListener('beforeunload', onBeforeUnload);
      window.removeEventListener('popstate', onPopState);
      window.removeEventListener('keydown', onKeyDown, true);
    };
  }, []);
}
