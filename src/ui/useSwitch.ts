import { useRef, useState } from 'react';

/**
 * For a switch whose state the service stores. It shows what the user wants at once, and follows what is stored
 * again when the last change has ended. `save` has to call `onEnd` then, whether it succeeded or not.
 */
export function useSwitch(isStored: boolean, save: (isOn: boolean, onEnd: () => void) => void) {
  const [wanted, setWanted] = useState<boolean>();
  const presses = useRef(0);
  const isOn = wanted ?? isStored;

  function toggle() {
    const press = ++presses.current;
    setWanted(!isOn);
    save(!isOn, () => {
      if (press === presses.current) setWanted(undefined);
    });
  }
  return { isOn, toggle };
}
