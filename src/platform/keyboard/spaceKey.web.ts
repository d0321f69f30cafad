import type { KeyboardEvent } from 'react';
import type { SpaceKey } from './spaceKey.types';

/** The library presses only buttons with it. */
const others = '[role=checkbox], [role=radio], [role=switch], [role=tab], [role=menuitem], [role=option]';

function onKeyDown(event: KeyboardEvent<HTMLElement>) {
  const { key, repeat, target, currentTarget } = event;
  if (key !== ' ' || target !== currentTarget || !currentTarget.matches(others)) return;
  // Otherwise the page would scroll.
  event.preventDefault();
  if (!repeat) currentTarget.click();
}

export const spaceKey = { onKeyDown } as unknown as SpaceKey;
