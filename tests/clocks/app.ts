import type * as storeModule from '@/app/store';
import type * as clockingModule from '@/features/clock/createClocking';
import type * as loaderModule from '@/features/clock/home/createLoader';
import type * as loadModule from '@/features/clock/loadClockStatus';
import type * as navigationModule from '@/platform/navigation';
import type * as shownModule from '@/platform/navigation/shown';
import type * as routesModule from '@/services/navigation';
import type * as stateModule from '@/state';
import type { Device } from './device';
import { createMachine } from './machine';
import { createModules } from './modules';
import { createSend, type Network } from './network';
import type { Time } from './time';

/** Stands for everything that plays no role here. */
const blank: object = new Proxy(() => {}, {
  get(_, key) {
    if (key === Symbol.toPrimitive) return () => '';
    return typeof key === 'symbol' || key === 'then' || key === '__esModule' ? undefined : blank;
  },
  apply: () => blank,
});

/** A part of a facility that plays a role, the rest blank. */
const partly = (given: object): object =>
  new Proxy(given, { get: (target, key) => Reflect.get(key in target ? target : blank, key) });

/** These modules of the platform need no device. */
const isPlain = (name: string) =>
  /^@\/platform\/(config|value|mergeTables|navigation\b.*|files\/form)$/.test(name);

export interface World extends Omit<Network, 'state' | 'now' | 'watch'> {
  readonly time: Time;
  /** Sees each call when it leaves the app, and again when it reaches the service: then without a sender. */
  readonly watch: (path: string, sender?: Pick<App, 'store' | 'selectors'>) => void;
}

/** Starts the app on a device. */
export function startApp(device: Device, world: World) {
  const { time, random, watch } = world;
  const machine = createMachine(time, () => time.now() + device.state.shift);
  const { storage, records, inTurn } = device.plug(machine);
  const network = {
    ...world,
    state: device.state,
    now: time.now,
    watch: (path: string, isThere: boolean) => watch(path, isThere ? undefined : app),
  };
  const listeners = new Set<(_: object, change: object) => void>();
  const onApiChange = (listener: (_: object, change: object) => void) => void listeners.add(listener);
  const position = {
    permission: { check: async () => 'granted', request: async () => 'granted' },
    async read() {
      await machine.wait(random.below(5_000));
      return {
        latitude: 10 + random.below(1000) / 1000,
        longitude: 106,
        timestamp: machine.globals.Date.now(),
        mocked: false,
      };
    },
  };
  const facilities: Readonly<Record<string, object>> = {
    'react-native': partly({ Platform: { OS: 'android' } }),
    '@/services/realtime/hoxlySocket': { hoxlySocket: partly({ onApiChange }) },
    '@/platform/storage': { storage },
    '@/platform/storage/secureStorage': { secureStorage: storage },
    '@/platform/storage/records': { records },
    '@/platform/app/inTurn': { inTurn },
    '@/platform/network/http': { send: createSend(machine, network) },
    '@/platform/network/connectivity': {
      connectivity: {
        current: async () => (device.state.isConnected ? 'cellular' : 'none'),
        onChange: () => () => {},
      },
    },
    '@/platform/device': { device: partly({ getDeviceInfo: async () => ({}), getBuildVersion: () => '1' }) },
    '@/platform/device/locale': {
      getDeviceLocale: () => 'en',
      getDeviceTimezone: () => device.state.zone,
      showLanguage: () => {},
    },
    '@/platform/files/fileSize': { getFileSize: async () => 1 },
    '@/platform/position': { position },
    '@/platform/position/tracking': { tracking: { isAvailable: false, isOn: async () => false } },
  };
  const load = createModules(
    machine.globals,
    name => facilities[name] ?? (name.startsWith('@/platform/') && !isPlain(name) ? blank : undefined),
  );
  const { configureStore } = load<typeof storeModule>('@/app/store');
  const app = {
    store: configureStore(),
    ...load<typeof navigationModule>('@/platform/navigation'),
    ...load<typeof shownModule>('@/platform/navigation/shown'),
    gotoRoute: load<typeof routesModule>('@/services/navigation').gotoRoute,
    ...load<typeof stateModule>('@/state'),
    ...load<typeof clockingModule>('@/features/clock/createClocking'),
    ...load<typeof loaderModule>('@/features/clock/home/createLoader'),
    ...load<typeof loadModule>('@/features/clock/loadClockStatus'),
  };
  return {
    ...app,
    after: machine.globals.setTimeout,
    end: machine.end,
    readClock: machine.globals.Date.now,
    /** A notice of the service that a clock event was recorded, perhaps on another device. */
    hear(id: number) {
      const change = { sub_name: 'subscription-status-shift-change', data: { data: { data: { id } } } };
      for (const listener of listeners)
        machine.globals.setTimeout(() => listener({}, change), random.below(2_000));
    },
  };
}

export type App = ReturnType<typeof startApp>;
