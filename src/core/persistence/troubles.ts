import { storage } from '@/platform/storage';
import type { Batch, Row } from '@/platform/storage.types';
import { isRecord } from './changes';
import { type Entry, everyNumber, type State, setAsideName, troublesNote } from './entry';
import { holdsMore, readState, rewrite } from './restoreEntry';
import { tryPatiently } from './tryPatiently';

/** What the app is started with. "Rest" is everything except a run and its results. */
type Step = 'everything' | 'withoutRest' | 'withoutRun' | 'withRunAgain';

/** How many starts in a row may fail before the next step is taken. A single failure may be chance. */
const patience: Record<Step, number> = {
  everything: 2,
  withoutRest: 1,
  withoutRun: 1,
  withRunAgain: Number.POSITIVE_INFINITY,
};

interface Note {
  /** The version of the app that started last. */
  version?: string;
  step: Step;
  failedStarts: number;
  /** The slices that were set aside since the last successful start. */
  setAside: string[];
}

const noTroubles: Note = { step: 'everything', failedStarts: 0, setAside: [] };

/**
 * Something that is stored may break the app at every start. After two failed starts, everything is set aside except a
 * run and its results, which no server has. If the next start fails, too, the run is set aside as well. If even that
 * doesn't help, the run was not to blame, and comes back. The next version of the app tries again with everything that
 * is still set aside.
 */
export function createTroubles(entries: Entry[], keptLongest: readonly string[], version: string) {
  const runs = entries.filter(({ key }) => keptLongest.includes(key));
  const rest = entries.filter((entry) => !runs.includes(entry));
  let note = noTroubles;
  let initial: State = {};

  const noted = (next: Note): Batch => ({
    put: [troublesNote(JSON.stringify(next))],
    remove: [],
  });

  async function write(next: Note) {
    note = next;
    await storage.write(noted(next));
  }

  /**
   * Whether there is a run now, so that one which was set aside can't come back. Slices with a `join` don't count: they
   * can hold both.
   */
  const hasNewRun = () => runs.some((entry) => !entry.join && (entry.unreadable || holds(entry)));
  const holds = ({ key, stored }: Entry) => holdsMore(stored, initial[key]);

  /** An empty run must not replace one that was set aside earlier. The slices of a run stay together. */
  const isWorthKeeping = (entry: Entry) => {
    if (rest.includes(entry)) return true;
    return entry.join ? holds(entry) : hasNewRun();
  };

  /** Empties these slices, and keeps what they held in another place. */
  async function setAside(group: Entry[], step: Step) {
    const readable = group.filter(({ unreadable }) => !unreadable);
    const kept = readable.filter(isWorthKeeping);
    const keys = kept.map(({ key }) => key);
    const next = { version, step, failedStarts: 0, setAside: [...note.setAside, ...keys] };
    const { put, remove } = noted(next);
    for (const { key, stored } of kept) {
      if (stored) put.push({ entry: setAsideName(key), number: 0, text: JSON.stringify({ state: stored }) });
      remove.push({ entry: setAsideName(key), below: everyNumber });
    }
    const changes = readable.map((entry) => ({ entry }));
    if (await rewrite(changes, { put, remove })) note = next;
    // Storage refuses. The rows stay where they are, and nothing is written over them.
    else for (const entry of readable) Object.assign(entry, { stored: undefined, unreadable: true });
  }

  /** Gives these slices back what was set aside, except a run if there is a new one. */
  async function putBack(group: Entry[], step: Step) {
    const names = group.map(({ key }) => setAsideName(key));
    const aside = await tryPatiently(() => Promise.all(names.map((name) => storage.read(name))));
    if (!aside) return;
    const changes = group.flatMap((entry, index) => {
      const { state, isWhole } = readState(aside[index] ?? [], initial[entry.key] ?? {});
      if (!state || !isWhole || entry.unreadable) return [];
      if (entry.join) return { entry, state: entry.join(state, entry.stored ?? {}) };
      return runs.includes(entry) && hasNewRun() ? [] : { entry, state };
    });
    const others = note.setAside.filter((name) => !group.some(({ key }) => key === name));
    const next = { version, step, failedStarts: 0, setAside: others };
    if (changes.length === 0) {
      // Only the note has changed, and the start needn't wait for that. If it isn't written, the next start does the
      // same again.
      write(next).catch(() => {});
      return;
    }
    const { put, remove } = noted(next);
    remove.push(...changes.map(({ entry: { key } }) => ({ entry: setAsideName(key), below: everyNumber })));
    if (await rewrite(changes, { put, remove })) note = next;
  }

  return {
    /**
     * Sets slices aside, or puts them back, as the notes of earlier starts demand. `current` is the state that the app
     * has when nothing is stored.
     */
    async prepareStart(notes: Row[], current: State) {
      note = readNote(notes);
      initial = current;
      const { step, failedStarts } = note;
      const isOfThisSeries = ({ key }: Entry) => note.setAside.includes(key);
      if (note.version !== version) await putBack([...rest.filter(isOfThisSeries), ...runs], 'everything');
      else if (failedStarts < patience[step]) return;
      else if (step === 'everything') await setAside(rest, 'withoutRest');
      else if (step === 'withoutRest') await setAside(runs, 'withoutRun');
      else await putBack(runs.filter(isOfThisSeries), 'withRunAgain');
    },
    add: () => write({ ...note, failedStarts: note.failedStarts + 1 }),
    async end() {
      if (note.failedStarts > 0 || note.step !== 'everything') await write({ ...noTroubles, version });
    },
  };
}

function readNote(rows: Row[]): Note {
  const last = rows.findLast(({ number }) => number > 0);
  try {
    const note: unknown = JSON.parse(last?.text ?? '');
    return isRecord(note) ? { ...noTroubles, ...note } : noTroubles;
  } catch {
    return noTroubles;
  }
}
