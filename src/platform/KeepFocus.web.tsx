import type { KeepFocusProps } from './KeepFocus.types';

export const KeepFocus = ({ children }: KeepFocusProps) => (
  // biome-ignore lint/a11y/noStaticElementInteractions: nothing happens here, not even what usually would
  <div onMouseDown={event => event.preventDefault()} style={{ display: 'contents' }}>
    {children}
  </div>
);
