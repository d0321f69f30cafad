import { runInThisContext } from 'node:vm';

/** Moves the device to another zone. Jest hands tests a copy of the environment, which Node doesn't look at. */
export function setDeviceTimezone(zone: string) {
  const { env }: NodeJS.Process = runInThisContext('process');
  env.TZ = zone;
}

const home = Intl.DateTimeFormat().resolvedOptions().timeZone;
afterAll(() => setDeviceTimezone(home));
