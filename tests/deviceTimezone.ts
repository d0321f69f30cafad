import { runInThisContext } from 'node:vm';

/** Moves the device to another time zone. Node ignores the copy of the environment that Jest makes. */
export function setDeviceTimezone(zone: string) {
  const { env }: NodeJS.Process = runInThisContext('process');
  env.TZ = zone;
}

const home = Intl.DateTimeFormat().resolvedOptions().timeZone;
afterAll(() => setDeviceTimezone(home));
