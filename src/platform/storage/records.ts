import { Directory, File, Paths } from 'expo-file-system';
import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';
import type { ClockRecord, ClockRecords } from './records.types';

const TABLE = `CREATE TABLE IF NOT EXISTS timeSheetData (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  user_id TEXT NOT NULL,
  shop_id TEXT NOT NULL,
  date TEXT NOT NULL,
  time TEXT NOT NULL,
  status TEXT,
  shift TEXT,
  data TEXT,
  image TEXT NOT NULL,
  tried_at INTEGER
)`;
const INSERT = `INSERT INTO timeSheetData
  (user_id, shop_id, date, time, status, shift, data, image, tried_at) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?)`;

interface Row {
  readonly id: number;
  readonly user_id: string;
  readonly shop_id: string;
  readonly date: string;
  readonly time: string;
  readonly status: string | null;
  readonly shift: string | null;
  readonly data: string | null;
  readonly image: string;
  readonly tried_at: number | null;
}

const toText = (value?: object) => (value ? JSON.stringify(value) : null);

/** A broken column must not block the other records. */
function fromText(text: string | null) {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

const toRecord = ({ id, status, shift, data, image, tried_at, ...row }: Row): ClockRecord => ({
  ...row,
  id: String(id),
  status: status ?? undefined,
  shift: fromText(shift),
  data: fromText(data),
  image: fromText(image) ?? { name: '', mime: '' },
  triedAt: tried_at ?? undefined,
});

let opening: Promise<SQLiteDatabase> | undefined;

async function openDatabase() {
  const database = await openDatabaseAsync('timeSheet');
  await database.execAsync(TABLE);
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
  return { ...record, photo: new File(photos, record.image.name).uri };
}

export const records: ClockRecords = {
  async insert({ user_id, shop_id, date, time, status, shift, data, image, triedAt }, photo) {
    const database = await open();
    const kept = new File(photos, image.name);
    if (kept.exists) throw new Error('There is a photo of that name');
    photos.create({ intermediates: true, idempotent: true });
    try {
      await new File(photo).copy(kept);
      const event = [date, time, status ?? null, toText(shift), toText(data), toText(image)];
      const { lastInsertRowId } = await database.runAsync(
        INSERT,
        user_id,
        shop_id,
        ...event,
        triedAt ?? null,
      );
      return String(lastInsertRowId);
    } catch (error) {
      remove(kept);
      throw error;
    }
  },
  async complete(id, data) {
    const database = await open();
    await database.runAsync('UPDATE timeSheetData SET data = ? WHERE id = ?', toText(data), id);
  },
  async listByUser(user_id) {
    const database = await open();
    const rows = await database.getAllAsync<Row>(
      'SELECT * FROM timeSheetData WHERE user_id = ? ORDER BY id',
      user_id,
    );
    return rows.map(toRecord);
  },
  read,
  async deleteForever(id) {
    const database = await open();
    const record = await read(id);
    await database.runAsync('DELETE FROM timeSheetData WHERE id = ?', id);
    if (record) remove(new File(record.photo));
  },
};
