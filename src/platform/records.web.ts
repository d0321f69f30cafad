import type { ClockRecord, ClockRecords, NewClockRecord } from './records.types';

const TABLE = 'timeSheetData';

type Row = NewClockRecord & { readonly photo: Blob };
type StoredRow = Row & { readonly id: number };

let opening: Promise<IDBDatabase> | undefined;

const forget = () => {
  opening = undefined;
};

const openDatabase = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('timeSheet', 1);
    request.onupgradeneeded = () => {
      const table = request.result.createObjectStore(TABLE, { keyPath: 'id', autoIncrement: true });
      table.createIndex('user_id', 'user_id');
    };
    request.onerror = () => reject(request.error);
    request.onsuccess = () => {
      const database = request.result;
      // The browser ends the connection when the user clears the site's data.
      database.onclose = forget;
      // Another tab runs a newer version of the app, which waits for this one.
      database.onversionchange = () => {
        database.close();
        forget();
      };
      resolve(database);
    };
  });

/** What has failed is tried again with the next call. */
const open = () => {
  opening ??= openDatabase().catch(error => {
    forget();
    throw error;
  });
  return opening;
};

/** Resolves once the change lies on the disk: only then the user may be told. */
async function transact<T>(mode: IDBTransactionMode, ask: (table: IDBObjectStore) => IDBRequest<T>) {
  const database = await open();
  return new Promise<T>((resolve, reject) => {
    const transaction = database.transaction(TABLE, mode, { durability: 'strict' });
    const request = ask(transaction.objectStore(TABLE));
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
  });
}

const toRecord = ({ photo: _, id, ...row }: StoredRow): ClockRecord => ({ ...row, id: String(id) });

const toAddress = (photo: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(photo);
  });

export const records: ClockRecords = {
  async insert(record, photo) {
    const row: Row = { ...record, photo: await (await fetch(photo)).blob() };
    // Or the browser may drop it all when space runs short.
    void navigator.storage.persist();
    await transact('readwrite', table => table.add(row));
  },
  async listByUser(user_id) {
    const rows: StoredRow[] = await transact('readonly', table => table.index('user_id').getAll(user_id));
    return rows.map(toRecord);
  },
  async read(id) {
    const row: StoredRow | undefined = await transact('readonly', table => table.get(Number(id)));
    return row && { ...toRecord(row), photo: await toAddress(row.photo) };
  },
  async deleteForever(id) {
    await transact('readwrite', table => table.delete(Number(id)));
  },
};
