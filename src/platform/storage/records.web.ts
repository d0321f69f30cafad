import type { ClockRecord, ClockRecords } from './records.types';

/** Counted up with each change of the records' fields. From the first release on, a new shape must take over what waits. */
const SHAPE = 2;

let opening: Promise<IDBDatabase> | undefined;

const forget = () => {
  opening = undefined;
};

const openDatabase = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('timeSheet', SHAPE);
    request.onupgradeneeded = () => {
      const { result } = request;
      for (const name of Array.from(result.objectStoreNames)) result.deleteObjectStore(name);
      const records = result.createObjectStore('timeSheetData', { keyPath: 'id' });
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

/** Addresses of the photos, by record id. The browser keeps a photo in memory for as long as it has one. */
const addresses = new Map<string, string>();

export const records: ClockRecords = {
  async put(record, address) {
    const photo = address && (await (await fetch(address)).blob());
    // Otherwise the browser may delete everything when it runs out of space.
    if (photo) void navigator.storage.persist();
    await transact('readwrite', (records, photos) => {
      const stored = records.put(record);
      if (photo) stored.onsuccess = () => photos.add(photo, record.id);
      return stored;
    });
  },
  listByUser: user_id =>
    transact<ClockRecord[]>('readonly', records => records.index('user_id').getAll(user_id)),
  async read(id) {
    const record = await transact<ClockRecord | undefined>('readonly', records => records.get(id));
    if (!record) return undefined;
    const photo = await transact<Blob | undefined>('readonly', (_, photos) => photos.get(id));
    if (photo && !addresses.has(id)) addresses.set(id, URL.createObjectURL(photo));
    return { ...record, photo: addresses.get(id) };
  },
  async deleteForever(id) {
    await transact('readwrite', (records, photos) => {
      photos.delete(id);
      return records.delete(id);
    });
    URL.revokeObjectURL(addresses.get(id) ?? '');
    addresses.delete(id);
  },
};
