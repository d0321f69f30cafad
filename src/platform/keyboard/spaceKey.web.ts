import type { KeyboardEvent } from 'react';
import type { SpaceKey } from './spaceKey.types';

/** The library presses only buttons with it. */
const others = '[role=checkbox], [role=radio], [role=switch], [role=tab], [role=menuitem], [role=option]';

/** Browsers press a link only if it has an address. */
const links = '[role=link]:not([href])';

function onKeyDown(event: KeyboardEvent<HTMLElement>) {
  const { key, repeat, target, currentTarget } = event;
  const pressed = key === 'Enter' ? links : key === ' ' ? others : undefined;
  if (!pressed || target !== currentTarget || !currentTarget.matches(pressed)) return;
  // Otherwise the page would scroll.
  event.preventDefault();
  if (!repeat) currentTarget.click();
}

export const spaceKey = { onKeyDown } as unknown as SpaceKey;
