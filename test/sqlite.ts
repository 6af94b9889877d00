import { readFile } from 'node:fs/promises';

type Value = string | number;

interface SqliteApi {
  open_v2: (name: string) => Promise<number>;
  statements: (database: number, sql: string) => AsyncIterable<number>;
  bind_collection: (statement: number, values: Value[]) => void;
  step: (statement: number) => Promise<number>;
  row: (statement: number) => Value[];
  column_names: (statement: number) => string[];
}

const rowIsThere = 100;
/** The build that the library brings for browsers. */
const folder = new URL('../node_modules/expo-sqlite/web/wa-sqlite/', import.meta.url);

async function load(): Promise<SqliteApi> {
  const { default: createModule } = await import(`${folder}wa-sqlite.js`);
  const { Factory } = await import(`${folder}sqlite-api.js`);
  return Factory(await createModule({ wasmBinary: await readFile(new URL('wa-sqlite.wasm', folder)) }));
}

/** SQLite itself, in memory, behind those calls of `expo-sqlite` that the app makes on a phone. */
export async function openDatabaseAsync() {
  const api = await load();
  const database = await api.open_v2(':memory:');

  async function getAllAsync(sql: string, ...values: Value[]) {
    const rows: Record<string, Value | undefined>[] = [];
    for await (const statement of api.statements(database, sql)) {
      api.bind_collection(statement, values);
      while ((await api.step(statement)) === rowIsThere) {
        const row = api.row(statement);
        rows.push(Object.fromEntries(api.column_names(statement).map((name, index) => [name, row[index]])));
      }
    }
    return rows;
  }

  return {
    getAllAsync,
    execAsync: getAllAsync,
    runAsync: getAllAsync,
    async withTransactionAsync(work: () => Promise<void>) {
      try {
        await getAllAsync('BEGIN');
        await work();
        await getAllAsync('COMMIT');
      } catch (error) {
        await getAllAsync('ROLLBACK');
        throw error;
      }
    },
  };
}
