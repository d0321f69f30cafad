import { type CSSProperties, type ReactNode, useLayoutEffect, useRef } from 'react';
import { useLoadedScreens } from './screens';

interface Props {
  /** Whether it lies on top: all others can neither be pressed nor reached by keyboard or screen reader. */
  readonly isActive: boolean;
  readonly isSolid: boolean;
  readonly children: ReactNode;
}

/**
 * On top it takes the focus, in its dialog if it has one, so that screen readers tell of it;
 * back on top it gives the focus to what had it before.
 */
function useFocus(isActive: boolean) {
  const column = useRef<HTMLDivElement>(null);
  const last = useRef<Element>(null);
  // The dialog may come later than the column.
  const loaded = useLoadedScreens();
  useLayoutEffect(() => {
    const area = column.current;
    if (!isActive || !area) return;
    const dialog = area.querySelector('[aria-modal]');
    dialog?.setAttribute('tabindex', '-1');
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

/** What a wide window shows is as wide as a phone. */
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
