import { isAction, type UnknownAction } from '@reduxjs/toolkit';
import type { Plain } from '@/core/persistence/changes';
import type { PersistConfig } from '@/core/sliceTools';
import { createRandomId } from '@/platform/randomId';
import { markPerson } from '@/utils/markPerson';

/** An action that waits for the internet. It is stored, so it has to be plain data. */
export interface CachedNetworkAction {
  action: UnknownAction;
  /** If an action is offered again under the same uuid, it replaces the earlier one. */
  uuid: string;
  /** The mark of the person whose work it is. Without one it belongs to whoever signs in next. */
  owner?: number;
  /** The server has refused it before, and the person has been told. */
  isRefused?: boolean;
}

/** An entry as an earlier version may have stored it, or what is left of a damaged one. */
type StoredEntry = { action?: UnknownAction; uuid?: string; owner?: number | string } | null;

const queueOf = ({ cachedNetworkActions }: Plain): StoredEntry[] =>
  Array.isArray(cachedNetworkActions) ? cachedNetworkActions : [];

export const networkStorage: Pick<PersistConfig<object>, 'modernise' | 'join'> = {
  /** Damaged entries are left out, and all others stay. */
  modernise(stored) {
    const queue = queueOf(stored);
    if (typeof stored.lastPerson !== 'string' && queue.every(isModern)) return stored;
    return {
      ...stored,
      lastPerson: markOnce(stored.lastPerson),
      cachedNetworkActions: queue.flatMap((entry) => (isModern(entry) ? [entry] : renew(entry))),
    };
  },

  /** If both queues have an entry with the same uuid, the later one counts. */
  join(earlier, later) {
    const offeredAgain = new Set(queueOf(later).map((entry) => entry?.uuid));
    const others = queueOf(earlier).filter((entry) => !offeredAgain.has(entry?.uuid));
    return { ...earlier, ...later, cachedNetworkActions: [...others, ...queueOf(later)] };
  },
};

const isModern = (entry: StoredEntry): entry is CachedNetworkAction =>
  isAction(entry?.action) &&
  !earlierTypes[entry.action.type] &&
  Boolean(entry.uuid) &&
  typeof entry.owner !== 'string';

/** The first versions stored the action alone, and those after them no uuid. */
function renew(stored: StoredEntry): CachedNetworkAction[] {
  const entry: StoredEntry = isAction(stored) ? { action: stored } : stored;
  if (!isAction(entry?.action)) return [];
  const { action, uuid = createRandomId(), owner } = entry;
  const type = earlierTypes[action.type] ?? action.type;
  return [{ ...entry, action: { ...action, type }, uuid, owner: markOnce(owner) }];
}

/** Earlier names of some actions, and their names now. */
const earlierTypes: Record<string, string | undefined> = {
  'workoutsPlan/sendStatusLater': 'workoutsPlan/updateStatus',
  'workoutsPlan/sendAssessmentLater': 'workoutsPlan/sendAssessment',
};

/** Earlier versions stored a person's code. Now it is a number that is made from the code: see `markPerson`. */
const markOnce = <Mark>(person: Mark | string) => (typeof person === 'string' ? markPerson(person) : person);
