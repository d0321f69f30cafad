import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

/** Draws clock, battery and signal in white while the black screen that calls this is on top. */
export function useLightStatusBar() {
  const screen = use(NavigationContext);
  useEffect(() => screen?.setOptions({ statusBarStyle: 'light' }), [screen]);
}
