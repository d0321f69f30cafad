import type { KeepFocusProps } from './KeepFocus.types';

export const KeepFocus = ({ children }: KeepFocusProps) => (
  // biome-ignore lint/a11y/noStaticElementInteractions: it only keeps the browser from moving the focus
  <div onMouseDown={event => event.preventDefault()} style={{ display: 'contents' }}>
    {children}
  </div>
);
