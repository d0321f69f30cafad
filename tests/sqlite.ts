import initSqlJs, { type Database, type SqlValue } from 'sql.js';

type Databases = Map<string, Database>;

/** The parts of `expo-sqlite` that the app uses. What is in `databases` survives a restart. */
export const createSqlite = (databases: Databases) => ({
  async openDatabaseAsync(name: string) {
    const { Database: NewDatabase } = await initSqlJs();
    const database = databases.get(name) ?? new NewDatabase();
    databases.set(name, database);

    async function getAllAsync(sql: string, ...values: SqlValue[]) {
      const statement = database.prepare(sql, values);
      const rows = [];
      while (statement.step()) rows.push(statement.getAsObject());
      statement.free();
      return rows;
    }
    return {
      getAllAsync,
      getFirstAsync: async (sql: string, ...values: SqlValue[]) =>
        (await getAllAsync(sql, ...values))[0] ?? null,
      execAsync: async (sql: string) => void database.exec(sql),
      async runAsync(sql: string, ...values: SqlValue[]) {
        database.run(sql, values);
        return { lastInsertRowId: database.exec('SELECT last_insert_rowid()')[0]?.values[0]?.[0] };
      },
    };
  },
});
