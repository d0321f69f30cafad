import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';

/** The width of the designs. */
const DESIGN = 750;
/** Wider windows use the sizes of a large phone. */
const WIDEST = 480;

const getWidth = () => Math.min(Dimensions.get('window').width, WIDEST);

function subscribe(changed: () => void) {
  const listening = Dimensions.addEventListener('change', changed);
  return () => listening.remove();
}

/** Converts lengths in the designs to lengths in the current window. */
export function useScale() {
  const width = useSyncExternalStore(subscribe, getWidth);
  return (length: number) => (length * width) / DESIGN;
}
