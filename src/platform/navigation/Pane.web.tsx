import type { CSSProperties } from 'react';
import type { PaneProps } from './Pane.types';
import { useOpened } from './useOpened';

export const Pane = ({ isShown, children }: PaneProps) =>
  useOpened(isShown) && (
    <div
      inert={!isShown}
      aria-hidden={!isShown}
      style={{ ...pane, visibility: isShown ? 'inherit' : 'hidden' }}
    >
      {children}
    </div>
  );

const pane: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
};
