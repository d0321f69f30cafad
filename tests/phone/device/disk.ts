type Row = Readonly<Record<string, unknown>>;

/** What is on the phone, and outlives a restart of the app. */
export const disk = {
  /** By address. Photos are texts like everything else, and folders have no content. */
  files: new Map<string, string | null>([['file:///data/', null]]),
  values: new Map<string, string>(),
  secrets: new Map<string, string>(),
  tables: new Map<string, { rows: readonly Row[] }>(),
  /** Which shape its tables have. */
  version: 0,
  isFull: false,
};

export const DOCUMENTS = 'file:///data/files/';
export const CACHE = 'file:///data/cache/';
for (const folder of [DOCUMENTS, CACHE]) disk.files.set(folder, null);

/** Modules also take plain paths. */
export const toUri = (path: string) => (path.startsWith('/') ? `file://${path}` : path);
const folderOf = (uri: string) => uri.replace(/[^/]+\/?$/, '');
const lengthOf = (text: string | null) => new TextEncoder().encode(text ?? '').length;

export function writeFile(uri: string, content: string) {
  if (disk.isFull) throw new Error('No space left on device');
  if (!disk.files.has(folderOf(uri))) throw new Error(`There is no folder for ${uri}`);
  disk.files.set(uri, content);
}

export function readFile(uri: string) {
  const content = disk.files.get(uri);
  if (typeof content !== 'string') throw new Error(`There is no file ${uri}`);
  return content;
}

let photos = 0;
export function takePhoto() {
  const fileName = `photo-${++photos}.jpg`;
  const uri = CACHE + fileName;
  writeFile(uri, `photo ${photos}`);
  return { uri, fileName, name: fileName, width: 1200, height: 1600, mimeType: 'image/jpeg', fileSize: 9 };
}

interface Shown {
  readonly source?: readonly { readonly uri?: string }[];
  readonly cachePolicy?: string;
}

/** The library that shows pictures keeps a copy of each, unless it is told not to. */
export function keepCopies({ source = [], cachePolicy }: Shown) {
  if (cachePolicy === 'none') return;
  for (const { uri = '' } of source) disk.files.set(`${CACHE}copy of ${uri.replace(/.*\//, '')}`, uri);
}

/** Names the photos on the phone, and the copies of them. */
export const photosLeft = () =>
  [...disk.files.keys()].filter(uri => /photo-\d+\.jpg$/.test(uri)).map(uri => uri.slice(CACHE.length));

interface Creation {
  readonly overwrite?: boolean;
  readonly intermediates?: boolean;
  readonly idempotent?: boolean;
}

class Entry {
  uri: string;
  constructor(uri: string) {
    this.uri = toUri(uri);
  }
  validatePath() {}
  get exists() {
    return disk.files.has(this.uri);
  }
  delete() {
    if (!this.exists) throw new Error(`There is no ${this.uri}`);
    for (const uri of [...disk.files.keys()])
      if (uri === this.uri || (this.uri.endsWith('/') && uri.startsWith(this.uri))) disk.files.delete(uri);
  }
}

export class FileSystemFile extends Entry {
  get size() {
    return lengthOf(disk.files.get(this.uri) ?? null);
  }
  create({ overwrite, intermediates }: Creation = {}) {
    if (this.exists && !overwrite) throw new Error(`There is already ${this.uri}`);
    if (intermediates)
      new FileSystemDirectory(folderOf(this.uri)).create({ intermediates, idempotent: true });
    writeFile(this.uri, '');
  }
  writeSync(text: string, { append }: { readonly append?: boolean } = {}) {
    writeFile(this.uri, append && this.exists ? readFile(this.uri) + text : text);
  }
  text = async () => readFile(this.uri);
  async copy({ uri }: Entry) {
    writeFile(uri.endsWith('/') ? uri + this.uri.replace(/.*\//, '') : uri, readFile(this.uri));
  }
  async move(to: Entry) {
    await this.copy(to);
    this.delete();
    this.uri = to.uri;
  }
}

export class FileSystemDirectory extends Entry {
  constructor(uri: string) {
    super(uri.replace(/\/*$/, '/'));
  }
  create({ intermediates, idempotent }: Creation = {}) {
    if (this.exists && !idempotent) throw new Error(`There is already ${this.uri}`);
    const above = folderOf(this.uri);
    if (!disk.files.has(above)) {
      if (!intermediates) throw new Error(`There is no ${above}`);
      new FileSystemDirectory(above).create({ intermediates });
    }
    disk.files.set(this.uri, null);
  }
  listAsRecords() {
    return [...disk.files]
      .filter(([uri]) => uri !== this.uri && folderOf(uri) === this.uri)
      .map(([uri, content]) => ({ uri, isDirectory: content === null }));
  }
  get size() {
    const inside = [...disk.files].filter(([uri]) => uri.startsWith(this.uri));
    return inside.reduce((sum, [, content]) => sum + lengthOf(content), 0);
  }
}

const notKnown = (sql: string) => new Error(`Statements like this one are not known here: ${sql}`);

/** The few kinds of statements that the app uses, on tables with an `id`. */
export class NativeDatabase {
  async initAsync() {}
  async execAsync(sql: string) {
    const [, name, version] = /CREATE TABLE (\w+) .*PRAGMA user_version = (\d+)/s.exec(sql) ?? [];
    if (!name) throw notKnown(sql);
    disk.tables.set(name, { rows: [] });
    disk.version = Number(version);
  }
  async prepareAsync(statement: NativeStatement, sql: string) {
    statement.sql = sql;
  }
}

export class NativeStatement {
  sql = '';
  private found: readonly Row[] = [];

  async runAsync(_: NativeDatabase, given: Row) {
    if (this.sql === 'PRAGMA user_version') return this.answer([{ user_version: disk.version }]);
    const values = Object.values(given);
    const [, verb, name = ''] =
      /^(INSERT OR REPLACE INTO|SELECT \* FROM|DELETE FROM) (\w+)/.exec(this.sql) ?? [];
    const [, column = ''] = /WHERE (\w+) = \?/.exec(this.sql) ?? [];
    const table = disk.tables.get(name);
    if (!table) throw notKnown(this.sql);
    const isMeant = (row: Row) => String(row[column]) === String(values[0]);

    const found = verb === 'SELECT * FROM' ? table.rows.filter(isMeant) : [];
    if (verb === 'DELETE FROM') table.rows = table.rows.filter(row => !isMeant(row));
    if (verb === 'INSERT OR REPLACE INTO') {
      if (disk.isFull) throw new Error('database or disk is full');
      const names = /\(([^)]+)\)/.exec(this.sql)?.[1]?.split(/,\s*/) ?? [];
      const row: Row = Object.fromEntries(names.map((one, at) => [one, values[at]]));
      table.rows = [...table.rows.filter(({ id }) => id !== row.id), row];
    }
    return this.answer(found);
  }
  private answer(found: readonly Row[]) {
    this.found = found;
    return { lastInsertRowId: 0, changes: 1, firstRowValues: Object.values(found[0] ?? {}) };
  }
  getColumnNamesAsync = async () => Object.keys(this.found[0] ?? {});
  /** The first row was already returned. */
  getAllAsync = async () => this.found.slice(1).map(row => Object.values(row));
  async resetAsync() {}
  async finalizeAsync() {}
}
