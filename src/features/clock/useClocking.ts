import { useState } from 'react';
import { useStore } from 'react-redux';
import type { AppAction, RootState } from '@/state';
import { createClocking, type Handlers } from './createClocking';

/** The clock button's handler, for as long as the screen is open. */
export function useClocking(handlers: Handlers) {
  const store = useStore<RootState, AppAction>();
  const [clocking] = useState(() => createClocking(store, handlers));
  return clocking;
}
