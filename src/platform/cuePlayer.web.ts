import type { CuePlayer } from './cuePlayer.types';
import { whileItComes } from './whileItComes';

export type { CueList, CueReport } from './cuePlayer.types';

/** The browser's own store for downloads, which knows each by an address of this page. */
const openStore = () => caches.open('cues');
const addressOf = (file: string) => `/cues/${file}`;

export const cuePlayer: CuePlayer = {
  async readFiles() {
    const store = await openStore();
    return (await store.keys()).map(({ url }) => url.replace(/.*\//, ''));
  },

  async download(file, url) {
    const sound = await whileItComes((hear, signal) => receive(url, hear, signal));
    if (sound) await (await openStore()).put(addressOf(file), new Response(sound));
    return sound !== undefined;
  },

  /** No page can lower the sound of others. */
  play(files, report) {
    const sounds = files.map(load);
    let index = 0;
    let isPaused = false;

    async function hear() {
      const sound = await sounds[index];
      if (!sound || isPaused) return;
      sound.ontimeupdate = () => report({ index, isOver: false });
      sound.onended = () => {
        if (index + 1 === sounds.length) return report({ index, isOver: true });
        index += 1;
        hear();
      };
      // A page that nobody has touched since it was loaded may not make a sound.
      await sound.play().catch(() => {});
    }

    async function pause() {
      isPaused = true;
      (await sounds[index])?.pause();
    }

    hear();
    return {
      add: (file) => void sounds.push(load(file)),
      pause,
      resume() {
        isPaused = false;
        hear();
      },
      async stop() {
        pause();
        for (const sound of await Promise.all(sounds)) if (sound) URL.revokeObjectURL(sound.src);
      },
    };
  },
};

/** The whole of it. */
async function receive(url: string, hear: () => void, signal: AbortSignal) {
  const reply = await fetch(url, { signal });
  const type = reply.headers.get('Content-Type') ?? '';
  // The log-in page of a hotel's network comes as a success, and would be kept for ever.
  if (!reply.ok || !reply.body || type.startsWith('text/html')) return undefined;
  const reader = reply.body.getReader();
  const pieces: Uint8Array<ArrayBuffer>[] = [];
  for (let next = await reader.read(); !next.done; next = await reader.read()) {
    hear();
    pieces.push(next.value);
  }
  return new Blob(pieces, { type });
}

/** Ahead of its turn, so that no gap is heard before it. */
async function load(file: string) {
  try {
    const reply = await (await openStore()).match(addressOf(file));
    return reply && new Audio(URL.createObjectURL(await reply.blob()));
  } catch {
    return undefined;
  }
}
