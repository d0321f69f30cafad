import { type ComponentType, useEffect } from 'react';
import { createValue } from '../value';

// biome-ignore lint/suspicious/noExplicitAny: each screen has props of its own, checked where it is opened
type ScreenComponent = ComponentType<any>;
type Load = () => Promise<{ default: ScreenComponent }>;

/** Undefined while the screen is being loaded again. */
type Loaded = ScreenComponent | 'failed' | undefined;

const loaders = new Map<string, { load: Load; fixedProps?: object }>();
const loaded = createValue<ReadonlyMap<string, Loaded>>(new Map());

const keep = (name: string, screen: Loaded) => loaded.set(new Map(loaded.get()).set(name, screen));

/** Fixed props replace those with which the screen is opened. */
export const registerScreen = (name: string, load: Load, fixedProps?: object) =>
  void loaders.set(name, { load, fixedProps });

/** For screens that must also be available when nothing can be loaded. */
export const registerLoaded = keep;

export const getFixedProps = (name: string) => loaders.get(name)?.fixedProps;

/** Never rejects: a screen that couldn't be loaded is shown as failed, and can be loaded again. */
export async function loadScreen(name: string) {
  const known = loaded.get().get(name);
  const loader = loaders.get(name);
  if (!loader || (known && known !== 'failed')) return;
  if (known) keep(name, undefined);
  await loader.load().then(
    module => keep(name, module.default),
    () => keep(name, 'failed'),
  );
}

/**
 * Loads the screen when it is first rendered, and returns undefined until then. Doesn't use React.lazy, which
 * delays the first display of a screen by up to 300 ms.
 */
export function useScreen(name: string) {
  useEffect(() => void loadScreen(name), [name]);
  return loaded.useValue(screens => screens.get(name));
}
