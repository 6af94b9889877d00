import { constants, existsSync, mkdirSync, readFileSync, renameSync } from 'node:fs';
import { appendFile, rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import { z } from 'zod';

/**
 * Records of one kind by key. What belongs to a client has the client's code as its key, or the code, a slash
 * and more (`${code}/${runId}`): that is how `forget` finds it.
 */
export interface Table<Row> {
  /** Returns a copy. To change the row in the store, `set` it again. */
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

/**
 * A line of the file. It holds what was changed at the same time: the table, the key, and the new row. There is no row
 * if it was deleted.
 */
const lineForm = z.array(z.tuple([z.string(), z.string(), z.json().optional()]));

/**
 * Opens the data file. Without one, everything is kept in memory. A change only adds a line to the file: writing all of
 * it would take long, as it holds the paths of long runs. The first change after a start does write all of it, without
 * the outdated lines.
 */
export function openStore(file: string | undefined, log: (line: string) => void): Store {
  // Rows are kept as text, so every caller gets a copy. Whoever changes the copy doesn't change the store.
  const tables = new Map<string, Map<string, string>>();
  /** The changes that aren't in the file yet. Undefined if the whole file has to be written anew. */
  let missing: string[] | undefined;
  let changes = 0;
  let savedChanges = 0;
  let saving: Promise<void> | undefined;

  const rowsOf = (name: string) => {
    const rows = tables.get(name) ?? new Map<string, string>();
    tables.set(name, rows);
    return rows;
  };

  if (file) {
    mkdirSync(dirname(file), { recursive: true });
    for (const [name, key, row] of readFile(file, log)) {
      if (row === undefined) rowsOf(name).delete(key);
      else rowsOf(name).set(key, JSON.stringify(row));
    }
  }

  const saved = async (): Promise<void> => {
    if (!file || savedChanges === changes) return;
    const wanted = changes;
    // Only one write at a time. A caller whose change came too late for the present one waits for the next one, too.
    saving ??= save(file).finally(() => {
      saving = undefined;
    });
    await saving;
    if (savedChanges < wanted) await saved();
  };

  async function save(target: string) {
    const included = changes;
    const additions = missing;
    missing = [];
    try {
      // Adding a line fails if the file was deleted. Then the whole file is written anew.
      await (additions ? add(target, additions).catch(() => writeAnew(target)) : writeAnew(target));
    } catch (error) {
      missing = undefined;
      throw error;
    }
    savedChanges = included;
  }

  async function writeAnew(target: string) {
    const draft = `${target}.new`;
    const lines = [...tables].flatMap(([name, rows]) =>
      [...rows].map(([key, text]) => toLine([toChange(name, key, text)])),
    );
    await writeFile(draft, lines.join(''), { mode: 0o600, flush: true });
    await rename(draft, target);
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
        const text = JSON.stringify(row);
        rowsOf(name).set(key, text);
        missing?.push(toChange(name, key, text));
        changes += 1;
      },
      delete: (key) => {
        if (!rowsOf(name).delete(key)) return;
        missing?.push(toChange(name, key));
        changes += 1;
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
      // Earlier lines of the file still tell of this client, so the whole file is written anew.
      missing = undefined;
      changes += 1;
    },
    saved,
  };
}

function belongsTo(key: string, code: string) {
  return key === code || key.startsWith(`${code}/`);
}

const toChange = (name: string, key: string, text?: string) =>
  `[${[JSON.stringify(name), JSON.stringify(key), ...(text === undefined ? [] : [text])].join()}]`;

const toLine = (changes: string[]) => `[${changes.join()}]\n`;

/** Adds a line to the file. It never creates the file: a new one would only hold these changes. */
async function add(file: string, changes: string[]) {
  await appendFile(file, toLine(changes), { flag: constants.O_APPEND | constants.O_WRONLY, flush: true });
}

/**
 * A file that can't be understood is renamed, so that its owner doesn't lose it. If the file can't be opened at all,
 * the backend doesn't start.
 */
function readFile(file: string, log: (line: string) => void) {
  if (!existsSync(file)) return [];
  const lines = readFileSync(file, 'utf8').split('\n');
  // The text after the last line break is the beginning of a line: the backend was killed while it wrote. It had not
  // yet told anybody that this was saved, so the text is left out.
  const rest = lines.pop();
  try {
    if (rest && lines.length === 0) throw new Error('No line of a data file');
    return lines.flatMap((line) => lineForm.parse(JSON.parse(line)));
  } catch {
    const aside = `${file}.damaged-${Date.now()}`;
    renameSync(file, aside);
    log(`The data file could not be understood. It now lies in ${aside}, and the backend starts empty.`);
    return [];
  }
}
