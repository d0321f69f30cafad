/*
 * Moves an invisible element to each click and displays it for 400 ms when the top changes, so
 * that a second click there hits the element and not what has just appeared below. The styles are
 * set directly on the element, without rendering again.
 */
import { type CSSProperties, useEffect, useRef } from 'react';
import { guardKey } from './keyGuard.web';
import { MOMENT_MS, REACH, type TapGuardProps } from './TapGuard.types';
import { watchTop } from './watchTop';

/** Lays a shield over the place of the last click. */
export function TapGuard({ children }: TapGuardProps) {
  const shield = useRef<HTMLDivElement>(null);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const show = (display: string) => shield.current?.style.setProperty('display', display);
    const follow = ({ clientX, clientY, detail }: MouseEvent) => {
      // Clicks by keyboards and screen readers have no place.
      if (detail) shield.current?.style.setProperty('translate', `${clientX}px ${clientY}px`);
    };
    const stop = watchTop(() => {
      // Another change within that time starts it afresh; otherwise the earlier timer would hide
      // the shield too soon.
      clearTimeout(timer);
      show('block');
      timer = setTimeout(show, MOMENT_MS, 'none');
    });
    // Captured at the window, so the place is noted before the clicked control's own handler can
    // change the screen.
    window.addEventListener('click', follow, true);
    window.addEventListener('keydown', guardKey, true);
    return () => {
      stop();
      clearTimeout(timer);
      window.removeEventListener('click', follow, true);
      window.removeEventListener('keydown', guardKey, true);
    };
  }, []);
  return (
    <>
      {children}
      <div ref={shield} aria-hidden style={hidden} />
    </>
  );
}

/**
 * Shifted by half its size, so that it is centred on the click: at (100, 100) it covers 76 to 124
 * both ways.
 */
const hidden: CSSProperties = {
  display: 'none',
  position: 'fixed',
  top: -REACH,
  left: -REACH,
  width: 2 * REACH,
  height: 2 * REACH,
};
