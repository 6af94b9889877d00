import { storage } from '@/platform/storage';

const entry = 'savedRuns';
/**
 * How many runs are remembered. If one comes again, it does so within days, long before there are that many new ones.
 */
const remembered = 500;

/**
 * The runs from other devices that the server has, by path id. They can come again long after they were saved,
 * because such a device sends on several ways and doesn't know what has arrived.
 */
export const savedRuns = {
  has: async (pathId: string) => (await read()).some(({ text }) => text === pathId),

  async add(pathId: string) {
    const number = ((await read()).at(-1)?.number ?? -1) + 1;
    const remove = [{ entry, below: number + 1 - remembered }];
    // Without the note, the worst that can happen is that the run is saved again.
    await storage.write({ put: [{ entry, number, text: pathId }], remove }).catch(() => {});
  },
};

const read = () => storage.read(entry).catch(() => []);
