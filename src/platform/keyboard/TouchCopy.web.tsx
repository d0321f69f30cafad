import { useEffect, useRef } from 'react';
import type { TouchCopyProps } from './TouchCopy.types';

const skip = (control: HTMLElement) => {
  control.tabIndex = -1;
};

export function TouchCopy({ children }: TouchCopyProps) {
  const copy = useRef<HTMLDivElement>(null);
  // After each rendering, because another group may have taken its place.
  useEffect(() => copy.current?.querySelectorAll<HTMLElement>('[tabindex="0"]').forEach(skip));
  return (
    <div ref={copy} aria-hidden>
      {children}
    </div>
  );
}
