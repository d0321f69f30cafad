import type { InTurn } from '@/platform/app/inTurn.types';
import type { ClockRecord, ClockRecords } from '@/platform/storage/records.types';
import type { KeyValueStore } from '@/platform/storage/types';
import type { Machine } from './machine';
import type { Random } from './random';

/** The ids of clock events. */
const isNote = (name: string) => /^\d/.test(name);
const isOpen = ({ progress }: ClockRecord) => 'state' in progress && progress.state === 'sent';

/** What remains on a phone, or in a browser, when the app ends. */
export function createDevice({ below }: Random, isBrowser = false) {
  const kept = new Map<string, string>();
  const table: ClockRecord[] = [];
  const turns = new Map<string, Promise<unknown>>();
  /** What a full device could not write down about clock events. Another run of the app doesn't know it. */
  const gaps = new Set<string>();
  const state = {
    isConnected: true,
    isShaky: true,
    isFull: false,
    zone: 'Asia/Ho_Chi_Minh',
    /** How far the clock was set forward, in milliseconds. */
    shift: 0,
    /** The longest time that reading or writing takes. */
    lag: 4,
  };

  return {
    state,
    /** The events that are neither recorded nor told to have failed. */
    listWaiting: () => table.filter(({ progress }) => 'state' in progress && progress.state !== 'recorded'),
    isBrowser,
    hasGaps: () => gaps.size > 0,
    /** Whether it says that the last clock had no answer, although the app knows better. */
    isMistaken: () => table.some(record => isOpen(record) && gaps.has(record.id)),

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
      const write = <A extends unknown[], R>(work: (name: string, ...given: A) => R) =>
        slowly((name: string, ...given: A) => {
          gaps.delete(name);
          if (!state.isFull) return work(name, ...given);
          if (isNote(name)) gaps.add(name);
          throw new Error('database or disk is full');
        });
      /** On a full phone, not even deleting works, because databases write down what they delete. */
      const erase = isBrowser ? slowly : write;

      const storage: KeyValueStore = {
        getItem: slowly(key => kept.get(key) ?? null),
        setItem: write((key, value) => void kept.set(key, value)),
        removeItem: erase(key => void kept.delete(key)),
      };
      const records: ClockRecords = {
        put: slowly((record, _photo) => {
          gaps.delete(record.id);
          if (state.isFull) {
            if (!_photo) gaps.add(record.id);
            throw new Error('database or disk is full');
          }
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
