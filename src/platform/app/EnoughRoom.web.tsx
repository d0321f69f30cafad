/*
 * Two nested flex columns, of which the outer scrolls once the inner no longer fits.
 */
import type { CSSProperties } from 'react';
import type { EnoughRoomProps } from './EnoughRoom.types';

export const EnoughRoom = ({ children }: EnoughRoomProps) => (
  <div style={frame}>
    <div style={room}>{children}</div>
  </div>
);

const column: CSSProperties = { position: 'relative', display: 'flex', flexDirection: 'column' };
const frame: CSSProperties = { ...column, flex: 1, minHeight: 0, overflowY: 'auto' };
/**
 * Grows with the window but doesn't shrink below 360px: in a frame of 300px, 60px are left to
 * scroll.
 */
const room: CSSProperties = { ...column, flex: '1 0 360px', minHeight: 0 };
