import { type CSSProperties, type ReactNode, useLayoutEffect, useRef } from 'react';
import { useLoadedScreens } from './screens';

interface Props {
  /** Whether this column is on top. Others can't be pressed, nor be reached by keyboard or screen reader. */
  readonly isActive: boolean;
  readonly isSolid: boolean;
  readonly children: ReactNode;
}

/**
 * A column that comes to the top takes the focus, so that screen readers announce it: in its dialog, if it
 * has one. One that is on top again returns the focus to where it was before.
 */
function useFocus(isActive: boolean) {
  const column = useRef<HTMLDivElement>(null);
  const last = useRef<Element>(null);
  // Runs again when a screen has been loaded, because the dialog may appear later than the column.
  const loaded = useLoadedScreens();
  useLayoutEffect(() => {
    const area = column.current;
    if (!isActive || !area) return;
    const dialog = area.querySelector('[aria-modal]');
    dialog?.setAttribute('tabindex', '-1');
    // Tries each of them until the focus is within the column.
    for (const target of [last.current, dialog, area]) {
      const { activeElement } = document;
      if (activeElement !== area && area.contains(activeElement)) break;
      if (target instanceof HTMLElement) target.focus({ preventScroll: true });
    }
    return () => {
      last.current = document.activeElement;
    };
  }, [isActive, loaded]);
  return column;
}

/** Limits a screen to the width of a phone in wide windows. */
export function Column({ isActive, isSolid, children }: Props) {
  const column = useFocus(isActive);
  return (
    <div
      ref={column}
      tabIndex={-1}
      inert={!isActive}
      aria-hidden={!isActive}
      style={isSolid ? { ...wide, ...solid } : wide}
    >
      {children}
    </div>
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
