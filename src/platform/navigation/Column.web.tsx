import type { CSSProperties, ReactNode } from 'react';
import { keepPlace } from './keepPlace';

interface Props {
  /** Whether this column is on top. Others can't be pressed, nor be reached by keyboard or screen reader. */
  readonly isActive: boolean;
  readonly isSolid: boolean;
  readonly children: ReactNode;
}

/** Limits a screen to the width of a phone in wide windows. */
export function Column({ isActive, isSolid, children }: Props) {
  return (
    <section
      ref={keepPlace}
      tabIndex={-1}
      inert={!isActive}
      aria-hidden={!isActive}
      style={isSolid ? { ...wide, ...solid } : wide}
    >
      {children}
    </section>
  );
}

const solid: CSSProperties = { backgroundColor: 'white', boxShadow: '0 0 24px rgba(48, 62, 101, 0.12)' };

const wide: CSSProperties = {
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  alignSelf: 'center',
  flex: 1,
  minHeight: 0,
  width: '100%',
  maxWidth: 480,
  outline: 'none',
};
