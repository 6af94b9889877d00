import { existsSync, mkdirSync, readFileSync, renameSync } from 'node:fs';
import { open, rename } from 'node:fs/promises';
import { dirname } from 'node:path';
import { z } from 'zod';

/**
 * Records of one kind by key. What belongs to a client has the client's code as its key, or the code, a slash
 * and more (`${code}/${runId}`): that is how `forget` finds it.
 */
export interface Table<Row> {
  /** A copy: nothing changes until it is set again. */
  get: (key: string) => Row | undefined;
  set: (key: string, row: Row) => void;
  delete: (key: string) => void;
  /** In the order in which they were first set; with a client's code, only what belongs to that client. */
  entries: (code?: string) => [key: string, row: Row][];
  all: (code?: string) => Row[];
}

export interface Store {
  table: <Row>(name: string) => Table<Row>;
  /** Removes all that belongs to a client, from every table. */
  forget: (code: string) => void;
  /** Resolves when everything set so far lies in the file. The backend waits for it before each reply. */
  saved: () => Promise<void>;
}

const fileForm = z.object({
  version: z.literal(1),
  tables: z.record(z.string(), z.record(z.string(), z.unknown())),
});

/** Opens the data file, or keeps everything in memory when there is none. */
export function openStore(file: string | undefined, log: (line: string) => void): Store {
  // Rows are held as text: a row that a handler got and changed can't leak into the store, and a save only
  // joins them.
  const tables = new Map<string, Map<string, string>>();
  let changes = 0;
  let savedChanges = 0;
  let saving: Promise<void> | undefined;

  if (file) {
    mkdirSync(dirname(file), { recursive: true });
    for (const [name, rows] of Object.entries(readFile(file, log))) {
      tables.set(name, new Map(Object.entries(rows).map(([key, row]) => [key, JSON.stringify(row)])));
    }
  }

  const rowsOf = (name: string) => {
    const rows = tables.get(name) ?? new Map<string, string>();
    tables.set(name, rows);
    return rows;
  };

  const saved = async (): Promise<void> => {
    if (!file || savedChanges === changes) return;
    const wanted = changes;
    // One write at a time: whoever arrives during a write waits for it, and for another one if that came too
    // early.
    saving ??= save(file).finally(() => {
      saving = undefined;
    });
    await saving;
    if (savedChanges < wanted) await saved();
  };

  async function save(target: string) {
    const included = changes;
    const draft = `${target}.new`;
    const handle = await open(draft, 'w', 0o600);
    try {
      await handle.writeFile(toText(tables));
      await handle.sync();
    } finally {
      await handle.close();
    }
    await rename(draft, target);
    savedChanges = included;
  }

  const table = <Row>(name: string): Table<Row> => {
    const entries = (code?: string): [string, Row][] =>
      [...rowsOf(name)]
        .filter(([key]) => code === undefined || belongsTo(key, code))
        .map(([key, text]) => [key, JSON.parse(text)]);
    return {
      get: (key) => {
        const text = rowsOf(name).get(key);
        return text === undefined ? undefined : JSON.parse(text);
      },
      set: (key, row) => {
        rowsOf(name).set(key, JSON.stringify(row));
        changes += 1;
      },
      delete: (key) => {
        if (rowsOf(name).delete(key)) changes += 1;
      },
      entries,
      all: (code) => entries(code).map(([, row]) => row),
    };
  };

  return {
    table,
    forget: (code) => {
      for (const rows of tables.values()) {
        for (const key of rows.keys()) if (belongsTo(key, code)) rows.delete(key);
      }
      changes += 1;
    },
    saved,
  };
}

function belongsTo(key: string, code: string) {
  return key === code || key.startsWith(`${code}/`);
}

function toText(tables: Map<string, Map<string, string>>) {
  const parts = [...tables].map(([name, rows]) => {
    const lines = [...rows].map(([key, text]) => `${JSON.stringify(key)}:${text}`);
    return `${JSON.stringify(name)}:{\n${lines.join(',\n')}}`;
  });
  return `{"version":1,"tables":{\n${parts.join(',\n')}}}\n`;
}

/**
 * A file that can't be understood is set aside for its owner and never written over; one that can't be read
 * stops the start.
 */
function readFile(file: string, log: (line: string) => void) {
  if (!existsSync(file)) return {};
  const text = readFileSync(file, 'utf8');
  try {
    return fileForm.parse(JSON.parse(text)).tables;
  } catch {
    const aside = `${file}.damaged-${Date.now()}`;
    renameSync(file, aside);
    log(`The data file could not be understood. It now lies in ${aside}, and the backend starts empty.`);
    return {};
  }
}
