type Callable = Readonly<Record<string, (...given: readonly unknown[]) => void>>;

const callables = new Map<string, () => Callable>();

/** What the app's script lets the system call. */
export function callable(name: string) {
  const found = callables.get(name)?.();
  if (!found) throw new Error(`The app has no ${name}`);
  return found;
}
export const register = (name: string, find: () => Callable) => void callables.set(name, find);

/** Sends one of React Native's events to the app. */
export const tell = (event: string, value?: unknown) =>
  callable('RCTDeviceEventEmitter').emit?.(event, value);

type Listener = (event: unknown) => void;

/** Those of Expo's modules. They are told nothing once the app that listens has ended. */
export class EventEmitter {
  private static all = new Set<EventEmitter>();
  static forget() {
    for (const emitter of EventEmitter.all) emitter.listeners.clear();
    EventEmitter.all.clear();
  }

  private readonly listeners = new Map<object, readonly [name: string, listener: Listener]>();
  addListener(name: string, listener: Listener) {
    EventEmitter.all.add(this);
    const key = { remove: () => void this.listeners.delete(key) };
    this.listeners.set(key, [name, listener]);
    return key;
  }
  emit(name: string, event: unknown) {
    for (const [wanted, listener] of [...this.listeners.values()]) if (wanted === name) listener(event);
  }
  removeAllListeners() {}
}
