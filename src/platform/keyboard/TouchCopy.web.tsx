import { useEffect, useRef } from 'react';
import type { TouchCopyProps } from './TouchCopy.types';

const skip = (control: HTMLElement) => {
  control.tabIndex = -1;
};

/** Whether the copy lies on what has the focus, and would hide its ring. */
function isOnFocus(copy: Element) {
  const focused = document.querySelector(':focus-visible');
  // The whole screen has the focus once it has opened.
  if (!focused || focused.contains(copy)) return false;
  const [{ top, bottom }, ring] = [copy.getBoundingClientRect(), focused.getBoundingClientRect()];
  return ring.top < bottom && ring.bottom > top;
}

export function TouchCopy({ children }: TouchCopyProps) {
  const copy = useRef<HTMLDivElement>(null);
  // After each rendering, because another group may have taken its place.
  useEffect(() => copy.current?.querySelectorAll<HTMLElement>('[tabindex="0"]').forEach(skip));
  useEffect(() => {
    const giveWay = () => {
      if (copy.current) copy.current.style.opacity = isOnFocus(copy.current) ? '0' : '';
    };
    const listening = new AbortController();
    for (const event of ['focusin', 'focusout', 'scroll'])
      document.addEventListener(event, giveWay, { capture: true, passive: true, signal: listening.signal });
    return () => listening.abort();
  }, []);
  return (
    <div ref={copy} aria-hidden>
      {children}
    </div>
  );
}
