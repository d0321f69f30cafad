import type { Time } from './time';

/** Missing unless somebody reads along: writing everything down would take a part of each week. */
export type Report = (text: string) => void;

const ZONE_MS = 7 * 3_600_000;

/** Puts the workplace's time in front of each line. */
export const createReport =
  ({ now }: Time, print: Report): Report =>
  text =>
    print(`${new Date(now() + ZONE_MS).toISOString().slice(8, 23)} ${text}`);
