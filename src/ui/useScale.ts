import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';

/** The designs are this wide. */
const DESIGN = 750;
/** A wider window shows as much as a large phone, and no larger. */
const WIDEST = 480;

const getWidth = () => Math.min(Dimensions.get('window').width, WIDEST);

function subscribe(changed: () => void) {
  const listening = Dimensions.addEventListener('change', changed);
  return () => listening.remove();
}

/** Turns lengths of the designs into those of this window, also after it was resized. */
export function useScale() {
  const width = useSyncExternalStore(subscribe, getWidth);
  return (length: number) => (length * width) / DESIGN;
}
