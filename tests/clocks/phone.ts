import { clearTimeout, setImmediate, setTimeout } from 'node:timers';
import * as fileSystem from 'expo-file-system';
import { createSqlite, type Databases } from '../sqlite';
import type { Random } from './random';

/** These contain no state of the app, and loading them again for each start would take very long. */
const libraries = [
  '@/state',
  'dayjs',
  'expo',
  'expo-application',
  'expo-background-task',
  'expo-battery',
  'expo-constants',
  'expo-crypto',
  'expo-device',
  'expo-modules-core',
  'expo-notifications',
  'expo-splash-screen',
  'expo-store-review',
  'expo-task-manager',
  'expo-updates',
  'react',
  'react-native',
  'react-redux',
  'redux',
  'redux-saga',
  'redux-saga/effects',
  'reselect',
  'typed-redux-saga',
];
const loaded = new Map<string, unknown>();

const real = { fetch, WebSocket, setTimeout: globalThis.setTimeout };
const turn = () => new Promise(resolve => setImmediate(resolve));
const never = new Promise<never>(() => {});

const QUIET_MS = 6;

/** Called with each request. The function that it returns is called with the answer, if there is one. */
type Watch = (path: string, body: unknown) => (answer?: string) => void;

/** A phone, on which the app can be started and ended at any moment. What is stored on it remains. */
export function createPhone({ below }: Random, watch: Watch) {
  const kept = new Map<string, string>();
  const databases: Databases = new Map();
  const timers = new Set<NodeJS.Timeout | number>();
  const state = { isConnected: true, isShaky: true, isFull: false, zone: 'Asia/Ho_Chi_Minh' };
  let life = 0;
  let busy = 0;

  /** Delays the work by a few turns. If the app ends in the meantime, it never gets the result. */
  function slowly<A extends unknown[], R>(work: (...given: A) => R | Promise<R>) {
    const born = life;
    const pass = async () => {
      for (let left = below(3); left > 0; left--) await turn();
      return born === life;
    };
    return async (...given: A): Promise<R> => {
      busy += 1;
      try {
        if (!(await pass())) return never;
        const result = await work(...given);
        return (await pass()) ? result : never;
      } catch (error) {
        if (born === life) throw error;
        return never;
      } finally {
        busy -= 1;
      }
    };
  }

  const createStorage = () => ({
    getItem: slowly((key: string) => kept.get(key) ?? null),
    setItem: slowly((key: string, value: string) => void kept.set(key, value)),
    removeItem: slowly((key: string) => void kept.delete(key)),
  });

  function createSecureStore() {
    const { getItem, setItem, removeItem } = createStorage();
    return { getItemAsync: getItem, setItemAsync: setItem, deleteItemAsync: removeItem };
  }

  const createNetInfo = () => ({
    NetInfoStateType: {},
    configure() {},
    addEventListener: () => () => {},
    fetch: slowly(() => ({ type: state.isConnected ? 'cellular' : 'none' })),
  });

  /** The position is different each time. */
  const createLocation = () => ({
    Accuracy: {},
    getForegroundPermissionsAsync: async () => ({ granted: true }),
    getCurrentPositionAsync: slowly(() => ({
      coords: { latitude: 10 + below(1000) / 1000, longitude: 106 },
      timestamp: 0,
    })),
  });

  async function openDatabaseAsync(name: string) {
    const { execAsync, runAsync, getAllAsync, getFirstAsync } =
      await createSqlite(databases).openDatabaseAsync(name);
    const write: typeof runAsync = async (sql, ...values) => {
      if (state.isFull) throw new Error('database or disk is full');
      return runAsync(sql, ...values);
    };
    return {
      execAsync: slowly(execAsync),
      runAsync: slowly(write),
      getAllAsync: slowly(getAllAsync),
      getFirstAsync: slowly(getFirstAsync),
    };
  }

  function createFetch() {
    const call = slowly((url: string, { signal: _, ...options }: RequestInit) => {
      if (!state.isConnected) throw new Error('No connection');
      return real.fetch(url, options);
    });
    return async (url: string, options: RequestInit = {}) => {
      if (url.includes('/stand-in/')) return real.fetch(url, options);
      const told = watch(new URL(url).pathname, options.body);
      try {
        const { status, statusText, text } = await call(url, options).then(slowly(readAll));
        told(text);
        return { status, statusText, text: async () => text };
      } catch (error) {
        told();
        // What makes one call fail often makes all of them fail.
        if (state.isShaky && below(2)) state.isConnected = false;
        throw error;
      }
    };
  }

  function plugIn() {
    jest.resetModules();
    const facilities: Readonly<Record<string, unknown>> = {
      '@react-native-async-storage/async-storage': createStorage(),
      '@react-native-community/netinfo': createNetInfo(),
      'expo-file-system': fileSystem,
      'expo-localization': {
        getCalendars: () => [{ timeZone: state.zone }],
        getLocales: () => [{ languageCode: 'en' }],
      },
      'expo-location': createLocation(),
      'expo-secure-store': createSecureStore(),
      'expo-sqlite': { openDatabaseAsync },
    };
    for (const name in facilities) jest.doMock(name, () => facilities[name]);
    for (const name of libraries) {
      if (!loaded.has(name)) loaded.set(name, require(name));
      jest.doMock(name, () => loaded.get(name));
    }
    Object.assign(globalThis, {
      fetch: createFetch(),
      // Notices from the service play no role here.
      WebSocket: class {
        addEventListener() {}
        close() {}
      },
      // Short waits only matter to people, so they are skipped.
      setTimeout(work: () => void, wait = 0, ...given: never[]) {
        const timer = setTimeout(work, wait < 1000 ? 0 : wait, ...given);
        timers.add(timer);
        return timer;
      },
    });
  }

  return {
    state,
    /** Loads the modules of the app again, as a new start does. */
    load() {
      plugIn();
      return {
        ...(require('@/app/store') as typeof import('@/app/store')),
        ...(require('@/platform/navigation') as typeof import('@/platform/navigation')),
        ...(require('@/platform/navigation/shown') as typeof import('@/platform/navigation/shown')),
        ...(require('@/services/session') as typeof import('@/services/session')),
      };
    },
    /** Ends the app the way the system does: without warning. */
    async end() {
      life += 1;
      for (const timer of timers) clearTimeout(timer);
      timers.clear();
      while (busy > 0) await turn();
    },
    /** Does something a moment later. */
    async soon(work: () => void) {
      busy += 1;
      await turn();
      busy -= 1;
      work();
    },
    pass: turn,
    /** Waits until nothing happens any more. */
    async rest() {
      for (let quiet = 0; quiet < QUIET_MS; quiet++) {
        await new Promise(resolve => setTimeout(resolve, 1));
        if (busy > 0) quiet = 0;
      }
    },
    unplug: () => void Object.assign(globalThis, real),
  };
}

const readAll = async (reply: Response) => ({
  status: reply.status,
  statusText: reply.statusText,
  text: await reply.text(),
});

export type Phone = ReturnType<typeof createPhone>;
