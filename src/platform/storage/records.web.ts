import type { ClockRecord, ClockRecords, NewClockRecord } from './records.types';

type StoredRecord = NewClockRecord & { readonly id: number };

let opening: Promise<IDBDatabase> | undefined;

const forget = () => {
  opening = undefined;
};

const openDatabase = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('timeSheet', 1);
    request.onupgradeneeded = () => {
      const { result } = request;
      const records = result.createObjectStore('timeSheetData', { keyPath: 'id', autoIncrement: true });
      records.createIndex('user_id', 'user_id');
      // Kept apart, so that listing the records doesn't load all photos.
      result.createObjectStore('photos');
    };
    request.onerror = () => reject(request.error);
    request.onsuccess = () => {
      const database = request.result;
      // The browser closes the connection when the user clears the site's data.
      database.onclose = forget;
      // Another tab runs a newer version of the app, and waits until this one lets go.
      database.onversionchange = () => {
        database.close();
        forget();
      };
      resolve(database);
    };
  });

/** If opening fails, the next call tries again. */
const open = () => {
  opening ??= openDatabase().catch(error => {
    forget();
    throw error;
  });
  return opening;
};

/** Resolves when the change is on the disk. The user must not be told earlier. */
async function transact<T>(
  mode: IDBTransactionMode,
  ask: (records: IDBObjectStore, photos: IDBObjectStore) => IDBRequest<T>,
) {
  const database = await open();
  return new Promise<T>((resolve, reject) => {
    const transaction = database.transaction(['timeSheetData', 'photos'], mode, { durability: 'strict' });
    const request = ask(transaction.objectStore('timeSheetData'), transaction.objectStore('photos'));
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
  });
}

const toRecord = ({ id, ...record }: StoredRecord): ClockRecord => ({ ...record, id: String(id) });

/** Addresses of the photos, by record id. The browser keeps a photo in memory for as long as it has one. */
const addresses = new Map<string, string>();

export const records: ClockRecords = {
  async insert(record, address) {
    const photo = await (await fetch(address)).blob();
    // Otherwise the browser may delete everything when it runs out of space.
    void navigator.storage.persist();
    const id = await transact('readwrite', (records, photos) => {
      const added = records.add(record);
      added.onsuccess = () => photos.add(photo, added.result);
      return added;
    });
    return String(id);
  },
  async complete(id, data) {
    await transact('readwrite', records => {
      const found: IDBRequest<StoredRecord | undefined> = records.get(Number(id));
      found.onsuccess = () => found.result && records.put({ ...found.result, data });
      return found;
    });
  },
  async listByUser(user_id) {
    const found: StoredRecord[] = await transact('readonly', records =>
      records.index('user_id').getAll(user_id),
    );
    return found.map(toRecord);
  },
  async read(id) {
    const record: StoredRecord | undefined = await transact('readonly', records => records.get(Number(id)));
    if (!record) return undefined;
    const photo: Blob | undefined = await transact('readonly', (_, photos) => photos.get(record.id));
    if (photo && !addresses.has(id)) addresses.set(id, URL.createObjectURL(photo));
    return { ...toRecord(record), photo: addresses.get(id) };
  },
  async deleteForever(id) {
    await transact('readwrite', (records, photos) => {
      photos.delete(Number(id));
      return records.delete(Number(id));
    });
    URL.revokeObjectURL(addresses.get(id) ?? '');
    addresses.delete(id);
  },
};
