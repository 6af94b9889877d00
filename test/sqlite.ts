import { readFile } from 'node:fs/promises';

type Value = string | number;
type Row = Record<string, Value | undefined>;

interface SqliteApi {
  vfs_register: (files: Files, isDefault: boolean) => void;
  open_v2: (name: string) => Promise<number>;
  close: (database: number) => Promise<number>;
  statements: (database: number, sql: string) => AsyncIterable<number>;
  bind_collection: (statement: number, values: Value[]) => void;
  step: (statement: number) => Promise<number>;
  row: (statement: number) => Value[];
  column_names: (statement: number) => string[];
}

interface DiskFile {
  pathname: string;
  size: number;
  data: ArrayBuffer;
}

/** The functions of a file system that SQLite calls. */
interface Files {
  mapNameToFile: Map<string, DiskFile>;
  mapIdToFile: Map<number, DiskFile>;
  jWrite: (file: number, data: Uint8Array, offset: number) => number;
  jDeviceCharacteristics: () => number;
}

const rowIsThere = 100;
/** Tells SQLite that a write which is cut off doesn't damage the bytes beside it. That is so on phones, too. */
const powersafeOverwrite = 0x1000;
/** The build of SQLite for browsers, which comes with expo-sqlite. */
const folder = new URL('../node_modules/expo-sqlite/web/wa-sqlite/', import.meta.url);

export const defaultDatabaseDirectory = '/data/SQLite';

/** The phone's disk, with the files of its databases by their paths. */
export const disk = {
  files: new Map<string, DiskFile>(),
  /** How many bytes SQLite has written to its logs. Such writes wear out a phone's disk. */
  loggedBytes: 0,
  /** Called before every change to the disk. A test can let the phone go off at any of these moments. */
  beforeChange: () => {},

  /** Replaces all files with copies of these. By default there are none left. */
  replace(files = new Map<string, DiskFile>()) {
    disk.files.clear();
    for (const [path, file] of copyOf(files)) disk.files.set(path, file);
    disk.beforeChange = () => {};
  },
  copy: () => copyOf(disk.files),
};

const copyOf = (files: Map<string, DiskFile>) =>
  new Map(Array.from(files, ([path, file]) => [path, { ...file, data: file.data.slice(0) }]));

let loading: Promise<SqliteApi> | undefined;

async function load(): Promise<SqliteApi> {
  const { default: createModule } = await import(`${folder}wa-sqlite.js`);
  const { Factory } = await import(`${folder}sqlite-api.js`);
  const { MemoryVFS } = await import(`${folder}MemoryVFS.js`);
  // It is made for browsers, so it fetches its code, and Node.js fetches no files.
  const code = await readFile(new URL('wa-sqlite.wasm', folder), 'base64');
  const module = await createModule({ locateFile: () => `data:application/wasm;base64,${code}` });
  const api: SqliteApi = Factory(module);
  const files: Files = await MemoryVFS.create('phone', module);
  const write = files.jWrite.bind(files);
  files.mapNameToFile = disk.files;
  files.jDeviceCharacteristics = () => powersafeOverwrite;
  files.jWrite = (file, data, offset) => {
    disk.beforeChange();
    if (files.mapIdToFile.get(file)?.pathname.endsWith('-wal')) disk.loggedBytes += data.byteLength;
    return write(file, data, offset);
  };
  api.vfs_register(files, true);
  return api;
}

/** SQLite itself, on a disk in memory. It has the calls of `expo-sqlite` that the app makes on a phone. */
export async function openDatabaseAsync(name: string) {
  loading ??= load();
  const api = await loading;
  const database = await api.open_v2(`${defaultDatabaseDirectory}/${name}`);

  async function* getEachAsync(sql: string, ...values: Value[]): AsyncGenerator<Row> {
    for await (const statement of api.statements(database, sql)) {
      api.bind_collection(statement, values);
      while ((await api.step(statement)) === rowIsThere) {
        const row = api.row(statement);
        yield Object.fromEntries(api.column_names(statement).map((column, index) => [column, row[index]]));
      }
    }
  }

  async function getAllAsync(sql: string, ...values: Value[]) {
    const rows: Row[] = [];
    for await (const row of getEachAsync(sql, ...values)) rows.push(row);
    return rows;
  }

  // Otherwise SQLite would need memory that several processes share for its log, and this build has none.
  await getAllAsync('PRAGMA locking_mode = EXCLUSIVE');
  return {
    getEachAsync,
    getAllAsync,
    execAsync: getAllAsync,
    runAsync: getAllAsync,
    closeAsync: () => api.close(database),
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

/* The calls of `expo-file-system` that the app makes, for the same disk. */

const pathOf = (address: string) => new URL(address).pathname;

export async function makeDirectoryAsync() {}

export async function readDirectoryAsync(folderAddress: string) {
  const path = pathOf(folderAddress);
  const inside = Array.from(disk.files.keys()).filter((name) => name.startsWith(path));
  return inside.map((name) => name.slice(path.length));
}

export async function deleteAsync(address: string, { idempotent = false } = {}) {
  disk.beforeChange();
  if (!disk.files.delete(pathOf(address)) && !idempotent) throw new Error('There is no such file');
}

export async function moveAsync({ from, to }: { from: string; to: string }) {
  const file = disk.files.get(pathOf(from));
  if (!file) throw new Error('There is no such file');
  disk.beforeChange();
  disk.files.delete(pathOf(from));
  disk.files.set(pathOf(to), file);
}
