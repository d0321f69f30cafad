import type { InTurn } from '@/platform/app/inTurn.types';
import type { ClockRecord, ClockRecords } from '@/platform/storage/records.types';
import type { KeyValueStore } from '@/platform/storage/types';
import type { Machine } from './machine';
import type { Random } from './random';

const MINUTE = 60_000;

/** What remains on a phone, or in a browser, when the app ends. */
export function createDevice({ below }: Random, isBrowser = false) {
  const kept = new Map<string, string>();
  const table: ClockRecord[] = [];
  const turns = new Map<string, Promise<unknown>>();
  const state = {
    isConnected: true,
    isShaky: true,
    isFull: false,
    zone: 'Asia/Ho_Chi_Minh',
    /** How far the clock is ahead, in milliseconds. Those of most phones are a little inexact. */
    shift: below(8 * MINUTE) - 4 * MINUTE,
    /** The longest time that reading or writing takes. */
    lag: 4,
  };

  return {
    state,
    /** The events that are neither recorded nor told to have failed. */
    listWaiting: () => table.filter(({ progress }) => 'state' in progress && progress.state !== 'recorded'),
    isBrowser,

    /** The device's facilities for one run of the app. */
    plug({ wait, ended }: Machine) {
      const slowly =
        <A extends unknown[], R>(work: (...given: A) => R) =>
        async (...given: A) => {
          await wait(below(state.lag));
          const result = work(...given);
          await wait(below(state.lag));
          return result;
        };
      const write = <A extends unknown[], R>(work: (...given: A) => R) =>
        slowly((...given: A) => {
          if (state.isFull) throw new Error('database or disk is full');
          return work(...given);
        });
      /** On a full phone, not even deleting works, because databases write down what they delete. */
      const erase = isBrowser ? slowly : write;

      const storage: KeyValueStore = {
        getItem: slowly(key => kept.get(key) ?? null),
        setItem: write((key, value) => void kept.set(key, value)),
        removeItem: erase(key => void kept.delete(key)),
      };
      const records: ClockRecords = {
        put: write(record => {
          const at = table.findIndex(({ id }) => id === record.id);
          table.splice(at < 0 ? table.length : at, at < 0 ? 0 : 1, record);
        }),
        listByUser: slowly(user_id => table.filter(record => record.user_id === user_id)),
        read: slowly(id => {
          const record = table.find(one => one.id === id);
          return record && { ...record, photo: 'file:///photo.jpg' };
        }),
        deleteForever: erase(id => {
          const at = table.findIndex(record => record.id === id);
          if (at >= 0) table.splice(at, 1);
        }),
      };
      const inTurn: InTurn = async (name, work) => {
        const run = () => Promise.race([work(), ended]) as ReturnType<typeof work>;
        const done = (turns.get(name) ?? Promise.resolve()).then(run, run);
        turns.set(name, done);
        return done;
      };
      return { storage, records, inTurn };
    },
  };
}

export type Device = ReturnType<typeof createDevice>;
