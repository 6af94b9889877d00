import type { CuePlayer } from './cuePlayer.types';
import { whileItComes } from './whileItComes';

export type { CueList, CueReport } from './cuePlayer.types';

/** The browser's cache for downloads. It wants an address for each, so every file gets one on this site. */
const openStore = () => caches.open('cues');
const addressOf = (file: string) => `/cues/${file}`;

/**
 * Safari refuses each sound that doesn't begin with a press, unless its player was loaded during one. That frees the
 * player for good, so all cues come from this one.
 */
const player = new Audio();
const firstPress = new AbortController();
for (const kind of ['click', 'keydown'])
  window.addEventListener(kind, free, { capture: true, signal: firstPress.signal });

function free() {
  player.load();
  firstPress.abort();
}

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
    const sounds = files.map(findSound);
    let index = 0;
    let isPaused = false;

    async function hear() {
      const sound = await sounds[index];
      if (!sound || isPaused) return;
      // After a pause, a cue goes on where it was.
      if (player.src !== sound) player.src = sound;
      player.ontimeupdate = () => report({ index, isOver: false });
      player.onended = () => {
        if (index + 1 === sounds.length) return report({ index, isOver: true });
        index += 1;
        hear();
      };
      // Until somebody has pressed something on a page, browsers refuse to play its sounds.
      await player.play().catch(() => {});
    }

    function pause() {
      isPaused = true;
      player.pause();
    }

    hear();
    return {
      add: (file) => void sounds.push(findSound(file)),
      pause,
      resume() {
        isPaused = false;
        hear();
      },
      async stop() {
        pause();
        for (const sound of await Promise.all(sounds)) if (sound) URL.revokeObjectURL(sound);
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

/** All cues of a list are looked up at once, so that there is no pause between them. */
async function findSound(file: string) {
  try {
    const reply = await (await openStore()).match(addressOf(file));
    return reply && URL.createObjectURL(await reply.blob());
  } catch {
    return undefined;
  }
}
