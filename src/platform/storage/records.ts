import { Directory, File, Paths } from 'expo-file-system';
import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';
import type { ClockRecord, ClockRecords } from './records.types';

/** Counted up with each change of the table's columns. From the first release on, a new shape must take over what waits. */
const SHAPE = 1;
const TABLE = `CREATE TABLE timeSheetData (
  id TEXT PRIMARY KEY,
  user_id TEXT NOT NULL,
  shop_id TEXT NOT NULL,
  date TEXT NOT NULL,
  time TEXT NOT NULL,
  status TEXT,
  shift TEXT,
  data TEXT,
  image TEXT,
  progress TEXT NOT NULL
)`;
const PUT = `INSERT OR REPLACE INTO timeSheetData
  (id, user_id, shop_id, date, time, status, shift, data, image, progress) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`;

type Row = { readonly [Name in keyof ClockRecord]-?: string } & {
  readonly [Name in Optional]: string | null;
};
type Optional = 'status' | 'shift' | 'data' | 'image';

const toText = (value?: object) => (value ? JSON.stringify(value) : null);

/** A broken column must not block the other records. */
function fromText(text: string | null) {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

const toRecord = ({ status, shift, data, image, progress, ...row }: Row): ClockRecord => ({
  ...row,
  status: status ?? undefined,
  shift: fromText(shift),
  data: fromText(data),
  image: fromText(image),
  progress: fromText(progress) ?? {},
});

let opening: Promise<SQLiteDatabase> | undefined;

async function openDatabase() {
  const database = await openDatabaseAsync('timeSheet');
  const known = await database.getFirstAsync<{ readonly user_version: number }>('PRAGMA user_version');
  if (known?.user_version !== SHAPE)
    await database.execAsync(`DROP TABLE IF EXISTS timeSheetData; ${TABLE}; PRAGMA user_version = ${SHAPE}`);
  return database;
}

/** If opening fails, the next call tries again. */
const open = () => {
  opening ??= openDatabase().catch(error => {
    opening = undefined;
    throw error;
  });
  return opening;
};

/** An update of the app may move this folder, so the records only contain file names. */
const photos = new Directory(Paths.document, 'offline_image');

function remove(photo: File) {
  if (photo.exists) photo.delete();
}

async function read(id: string) {
  const database = await open();
  const row = await database.getFirstAsync<Row>('SELECT * FROM timeSheetData WHERE id = ?', id);
  if (!row) return undefined;
  const record = toRecord(row);
  return { ...record, photo: record.image && new File(photos, record.image.name).uri };
}

export const records: ClockRecords = {
  async put({ id, user_id, shop_id, date, time, status, shift, data, image, progress }, photo) {
    const database = await open();
    const kept = photo && image ? new File(photos, image.name) : undefined;
    if (kept?.exists) throw new Error('There is a photo of that name');
    try {
      if (photo && kept) {
        photos.create({ intermediates: true, idempotent: true });
        await new File(photo).copy(kept);
      }
      const texts = [toText(shift), toText(data), toText(image), toText(progress)];
      await database.runAsync(PUT, id, user_id, shop_id, date, time, status ?? null, ...texts);
    } catch (error) {
      if (kept) remove(kept);
      throw error;
    }
  },
  async listByUser(user_id) {
    const database = await open();
    const rows = await database.getAllAsync<Row>('SELECT * FROM timeSheetData WHERE user_id = ?', user_id);
    return rows.map(toRecord);
  },
  read,
  async deleteForever(id) {
    const database = await open();
    const record = await read(id);
    await database.runAsync('DELETE FROM timeSheetData WHERE id = ?', id);
    if (record?.photo) remove(new File(record.photo));
  },
};
