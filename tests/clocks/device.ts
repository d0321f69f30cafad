import type { InTurn } from '@/platform/app/inTurn.types';
import type { ClockRecord, ClockRecords } from '@/platform/storage/records.types';
import type { KeyValueStore } from '@/platform/storage/types';
import type { Machine } from './machine';
import type { Random } from './random';

/** What remains on a phone, or in a browser, when the app ends. */
export function createDevice({ below }: Random) {
  const kept = new Map<string, string>();
  const table: ClockRecord[] = [];
  const turns = new Map<string, Promise<unknown>>();
  let lastId = 0;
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
    table: table as readonly ClockRecord[],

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

      const storage: KeyValueStore = {
        getItem: slowly(key => kept.get(key) ?? null),
        setItem: write((key, value) => void kept.set(key, value)),
        removeItem: write(key => void kept.delete(key)),
      };
      const records: ClockRecords = {
        insert: write((record, _photo) => void table.push({ ...record, id: String(++lastId) })),
        listByUser: slowly(user_id => table.filter(record => record.user_id === user_id)),
        read: slowly(id => {
          const record = table.find(one => one.id === id);
          return record && { ...record, photo: 'file:///photo.jpg' };
        }),
        deleteForever: write(id => {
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
