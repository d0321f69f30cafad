import { type ComponentType, useSyncExternalStore } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: each screen has props of its own, checked where it is opened
export type ScreenComponent = ComponentType<any>;
type Load = () => Promise<{ default: ScreenComponent }>;

const loaders = new Map<string, { load: Load; fixedProps?: object }>();
const loaded = new Map<string, ScreenComponent | 'failed'>();
const watchers = new Set<() => void>();

/** Fixed props win over those given when the screen is opened. */
export const registerScreen = (name: string, load: Load, fixedProps?: object) =>
  void loaders.set(name, { load, fixedProps });

/** For what must show also when nothing more can be fetched. */
export const registerLoaded = (name: string, component: ScreenComponent) => void loaded.set(name, component);

export const isRegistered = (name: string) => loaders.has(name) || loaded.has(name);

export const getFixedProps = (name: string) => loaders.get(name)?.fixedProps;

function keep(name: string, component: ScreenComponent | 'failed') {
  loaded.set(name, component);
  for (const watch of watchers) watch();
}

/** Never rejects: a screen that couldn't be fetched shows as failed, and can be loaded again. */
export async function loadScreen(name: string) {
  const known = loaded.get(name);
  if (known && known !== 'failed') return;
  await loaders
    .get(name)
    ?.load()
    .then(
      module => keep(name, module.default),
      () => keep(name, 'failed'),
    );
}

const subscribe = (watch: () => void) => {
  watchers.add(watch);
  return () => void watchers.delete(watch);
};

/** Not React.lazy: it holds every first showing back by up to 300 ms. */
export const useScreen = (name = '') => useSyncExternalStore(subscribe, () => loaded.get(name));
