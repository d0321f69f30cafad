/*
 * Lays its content over the whole parent, and makes it inert and invisible while hidden. A shown
 * pane inherits its visibility, because `visible` would let it show through a hidden pane around
 * it.
 */
import { type CSSProperties, use } from 'react';
import { InSight } from './inSight';
import type { PaneProps } from './Pane.types';
import { useOpened } from './useOpened';

export function Pane({ isShown, children }: PaneProps) {
  const isInSight = use(InSight) && isShown;
  return (
    useOpened(isShown) && (
      <div
        inert={!isShown}
        aria-hidden={!isShown}
        style={{ ...pane, visibility: isShown ? 'inherit' : 'hidden' }}
      >
        <InSight value={isInSight}>{children}</InSight>
      </div>
    )
  );
}

const pane: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
};
