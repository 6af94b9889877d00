import type { Plain } from '@/core/persistence/changes';
import type { PersistConfig } from '@/core/sliceTools';
import { markPerson } from '@/utils/markPerson';

/** What waits to be sent, as it comes from storage. Nobody has looked at the entries yet: they may be damaged. */
const queueOf = ({ cachedNetworkActions }: Plain): Plain[] =>
  Array.isArray(cachedNetworkActions) ? cachedNetworkActions : [];

const markOnce = (person: unknown) => (typeof person === 'string' ? markPerson(person) : person);

export const networkStorage: Pick<PersistConfig<object>, 'modernise' | 'join'> = {
  /** Earlier versions have stored client codes, where the marks of people are now. */
  modernise(stored) {
    const queue = queueOf(stored);
    const isNamed = (entry?: Plain) => typeof entry?.owner === 'string';
    if (typeof stored.lastPerson !== 'string' && !queue.some(isNamed)) return stored;
    return {
      ...stored,
      lastPerson: markOnce(stored.lastPerson),
      cachedNetworkActions: queue.map((entry) =>
        isNamed(entry) ? { ...entry, owner: markOnce(entry.owner) } : entry,
      ),
    };
  },

  /** An entry offered again counts as it was offered last. */
  join(earlier, later) {
    const offeredAgain = new Set(queueOf(later).map((entry) => entry?.uuid));
    const others = queueOf(earlier).filter((entry) => !entry?.uuid || !offeredAgain.has(entry.uuid));
    return { ...earlier, ...later, cachedNetworkActions: [...others, ...queueOf(later)] };
  },
};
