import { type ComponentType, useEffect } from 'react';
import { createValue } from '../value';

// biome-ignore lint/suspicious/noExplicitAny: each screen has props of its own, checked where it is opened
export type ScreenComponent = ComponentType<any>;
type Load = () => Promise<{ default: ScreenComponent }>;

/** Undefined while it is being fetched again. */
type Loaded = ScreenComponent | 'failed' | undefined;

const loaders = new Map<string, { load: Load; fixedProps?: object }>();
const loaded = createValue<ReadonlyMap<string, Loaded>>(new Map());

const keep = (name: string, screen: Loaded) => loaded.set(new Map(loaded.get()).set(name, screen));

/** Fixed props win over those given when the screen is opened. */
export const registerScreen = (name: string, load: Load, fixedProps?: object) =>
  void loaders.set(name, { load, fixedProps });

/** For what must show also when nothing more can be fetched. */
export const registerLoaded = keep;

export const isRegistered = (name: string) => loaders.has(name) || loaded.get().has(name);

export const getFixedProps = (name: string) => loaders.get(name)?.fixedProps;

/** Never rejects: a screen that couldn't be fetched shows as failed, and can be loaded again. */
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

export const useLoadedScreens = () => loaded.useValue(screens => screens);

/**
 * Fetches the screen when it is first drawn, and is undefined until it has come.
 * Not React.lazy: it holds every first showing back by up to 300 ms.
 */
export function useScreen(name: string) {
  useEffect(() => void loadScreen(name), [name]);
  return loaded.useValue(screens => screens.get(name));
}
