import type { CuePlayer } from './cuePlayer.types';
import { whileItComes } from './whileItComes';

export type { CueList, CueReport } from './cuePlayer.types';

/** The browser's cache for downloads. It wants an address for each, so every file gets one on this site. */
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

  /** A page can't make the music of other apps quieter. */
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
      // Until somebody has pressed something on a page, browsers refuse to play its sounds.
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

/** The whole file, or undefined if the server doesn't have it. */
async function receive(url: string, hear: () => void, signal: AbortSignal) {
  const reply = await fetch(url, { signal });
  const type = reply.headers.get('Content-Type') ?? '';
  // A hotel's Wi-Fi answers with its log-in page and status 200. Saved as a cue, that page would stay for ever.
  if (!reply.ok || !reply.body || type.startsWith('text/html')) return undefined;
  const reader = reply.body.getReader();
  const pieces: Uint8Array<ArrayBuffer>[] = [];
  for (let next = await reader.read(); !next.done; next = await reader.read()) {
    hear();
    pieces.push(next.value);
  }
  return new Blob(pieces, { type });
}

/** All cues of a list are loaded at once, so that there is no pause between them. */
async function load(file: string) {
  try {
    const reply = await (await openStore()).match(addressOf(file));
    return reply && new Audio(URL.createObjectURL(await reply.blob()));
  } catch {
    return undefined;
  }
}
