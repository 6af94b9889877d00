import { constants, existsSync, mkdirSync, readFileSync, renameSync } from 'node:fs';
import { appendFile, rename, writeFile } from 'node:fs/promises';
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

/** Changes that came together: table, key and the row that was set, or no row where one was deleted. */
const lineForm = z.array(z.tuple([z.string(), z.string(), z.json().optional()]));

/**
 * Opens the data file, or keeps everything in memory when there is none. Changes add a line to the file, since the
 * paths of long runs lie there, too. The first change after a start writes it anew, without outdated lines.
 */
export function openStore(file: string | undefined, log: (line: string) => void): Store {
  // Rows are held as text: a row that a handler got and changed can't leak into the store.
  const tables = new Map<string, Map<string, string>>();
  /** The changes that the file lacks; absent: it has to be written anew. */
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
    const additions = missing;
    missing = [];
    try {
      // The file may have been deleted, or the disk was full for a while.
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
      // Earlier lines tell of the client, too.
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

/** Fails when the file is gone: these changes alone would make no store. */
async function add(file: string, changes: string[]) {
  await appendFile(file, toLine(changes), { flag: constants.O_APPEND | constants.O_WRONLY, flush: true });
}

/**
 * A file that can't be understood is set aside for its owner and never written over; one that can't be read
 * stops the start.
 */
function readFile(file: string, log: (line: string) => void) {
  if (!existsSync(file)) return [];
  const lines = readFileSync(file, 'utf8').split('\n');
  // What follows the last end of a line was cut off by a kill, and nobody was told that it is saved.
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
