import { Platform } from 'react-native';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

/** For each file, what the server sends and at which second. A file without "end" or "break" stays unfinished. */
const deliveries: Record<string, [second: number, what: 'piece' | 'end' | 'break'][]> = {
  slow: [
    [15, 'piece'],
    [30, 'piece'],
    [45, 'piece'],
    [60, 'end'],
  ],
  stuck: [
    [1, 'piece'],
    [2, 'piece'],
  ],
  broken: [
    [1, 'piece'],
    [2, 'break'],
  ],
  dead: [],
  page: [[0, 'end']],
};

const headersOf = (url: string) => ({
  'content-type': url.endsWith('page') ? 'text/html; charset=utf-8' : 'audio/mpeg',
});

const phone = vi.hoisted(() => ({ drafts: new Set<string>(), files: new Set<string>() }));

function deliver(url: string, hear: () => void, isOver: () => boolean) {
  return new Promise<void>((resolve, reject) => {
    for (const [second, what] of deliveries[url.replace(/.*\//, '')] ?? []) {
      setTimeout(() => {
        if (isOver()) return;
        if (what === 'piece') hear();
        else if (what === 'end') resolve();
        else reject(new Error('The connection was lost'));
      }, second * 1000);
    }
  });
}

vi.mock('expo-audio', () => ({}));
vi.mock('expo-file-system/legacy', () => ({
  cacheDirectory: 'cache/',
  documentDirectory: 'documents/',
  FileSystemSessionType: {},
  createDownloadResumable(url: string, draft: string, _options: unknown, hear: () => void) {
    let isOver = false;
    return {
      async downloadAsync() {
        phone.drafts.add(draft);
        await deliver(url, hear, () => isOver);
        return { status: 200, headers: headersOf(url) };
      },
      async cancelAsync() {
        isOver = true;
      },
    };
  },
  makeDirectoryAsync: async () => {},
  readDirectoryAsync: async (folder: string) =>
    [...phone.drafts, ...phone.files].map((path) => path.replace(folder, '')),
  async moveAsync({ from, to }: { from: string; to: string }) {
    phone.drafts.delete(from);
    phone.files.add(to);
  },
}));

const browser = {
  open: async () => ({
    put: async (path: string, _reply: Response) => void phone.files.add(path),
    keys: async () => [...phone.files].map((url) => ({ url })),
  }),
};

const fetchSlowly = async (url: string, { signal }: { signal: AbortSignal }) =>
  new Response(
    new ReadableStream({
      start(stream) {
        const hear = () => stream.enqueue(new Uint8Array(9));
        deliver(url, hear, () => signal.aborted).then(
          () => stream.close(),
          (error) => stream.error(error),
        );
      },
    }),
    { headers: headersOf(url) },
  );

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('caches', browser);
  vi.stubGlobal('fetch', fetchSlowly);
  vi.stubGlobal('Audio', class {});
  vi.stubGlobal('window', new EventTarget());
  phone.drafts.clear();
  phone.files.clear();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

describe.each([
  // Without the ".js", the test phone's module would be loaded in its place.
  ['phone', () => import('./cuePlayer.js')],
  ['browser', () => import('./cuePlayer.web')],
])('the download of a cue on a %s', (_where, load) => {
  /** Returns how each download ended, and at which second. */
  async function download(...files: string[]) {
    const { cuePlayer } = await load();
    const start = Date.now();
    const tell = (end: string) => `${end} after ${Math.round((Date.now() - start) / 1000)} s`;
    const ends = files.map((file) =>
      cuePlayer.download(file, `https://assets.example/${file}`).then(
        (isThere) => tell(isThere ? 'there' : 'given up'),
        () => tell('failed'),
      ),
    );
    await vi.advanceTimersByTimeAsync(300_000);
    return { ends: await Promise.all(ends), files: await cuePlayer.readFiles() };
  }

  it('goes on as long as data arrives, and doesn’t wait for another one that is stuck', async () => {
    expect(await download('slow', 'stuck')).toEqual({
      ends: ['there after 60 s', 'given up after 22 s'],
      files: ['slow'],
    });
  });

  it('doesn’t take a page that comes in place of a cue', async () => {
    expect(await download('page')).toEqual({ ends: ['given up after 0 s'], files: [] });
  });

  it.each([
    ['dead', 'failed after 20 s'],
    ['broken', 'failed after 2 s'],
  ])('leaves nothing behind on a %s connection', async (connection, end) => {
    expect(await download(connection)).toEqual({ ends: [end], files: [] });
  });
});

it('a cue stays on an Android phone that clears its cache', async () => {
  vi.resetModules();
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('android');
  const { cuePlayer } = await import('./cuePlayer.js');
  const download = cuePlayer.download('slow', 'https://assets.example/slow');
  await vi.advanceTimersByTimeAsync(60_000);
  await download;
  for (const path of phone.files) if (path.startsWith('cache/')) phone.files.delete(path);
  expect(await cuePlayer.readFiles()).toEqual(['slow']);
});
