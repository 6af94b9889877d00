import { TarvoAudioCacheEvent } from '@/constants/audio';
import { cuePlayer } from '@/platform/cuePlayer';

const atOnce = 4;

/** The names of the files on this phone. Undefined until the folder has been read. */
let held: ReadonlySet<string> | undefined;
/** The addresses of the cues that the plan needs. After a start of the app there are none, until `fill` is called. */
let wanted: readonly string[] = [];
const underWay = new Map<string, Promise<void>>();
const listeners = new Set<(event: TarvoAudioCacheEvent) => void>();

/**
 * The files of the coach's voice. The plan says which ones are needed, and the phone's folder which ones are there. The
 * app stores no list of its own, since that could be wrong after a crash.
 */
export const cueCache = {
  onEvent(listener: (event: TarvoAudioCacheEvent) => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },

  async open() {
    if (!held) await look();
  },

  /** The file of a cue, if it is here. */
  find(url: string) {
    const file = nameFile(url);
    return held?.has(file) ? file : undefined;
  },

  /** From now on, these are the cues that the plan needs. Downloads those that are missing. */
  async fill(urls = wanted) {
    await cueCache.open();
    wanted = urls;
    if (!isComplete()) {
      report(TarvoAudioCacheEvent.DOWNLOADING);
      await cueCache.download(urls);
    }
    reportState();
  },

  /**
   * Reads the folder again, because the system may have cleared it. If `fill` hasn't been called yet, EMPTY is
   * reported, and the app then calls it.
   */
  async check() {
    await look();
    if (wanted.length === 0) report(TarvoAudioCacheEvent.EMPTY);
    else reportState();
  },

  async download(urls: readonly string[]) {
    await cueCache.open();
    const missing = urls.filter((url) => !cueCache.find(url));
    const work = async () => {
      try {
        for (let url = missing.shift(); url; url = missing.shift()) await downloadOnce(url);
      } catch {
        // There is no internet, or no room on the phone. The other downloads would fail, too, so they are dropped.
        missing.length = 0;
      }
    };
    await Promise.all(Array.from({ length: atOnce }, work));
  },
};

async function look() {
  held = new Set(await cuePlayer.readFiles());
}

const isComplete = () => wanted.every(cueCache.find);

const reportState = () => report(isComplete() ? TarvoAudioCacheEvent.SETTLED : TarvoAudioCacheEvent.PARTIAL);

function report(event: TarvoAudioCacheEvent) {
  for (const listener of listeners) listener(event);
}

/** The start of a workout may ask for a cue that is on its way already. */
function downloadOnce(url: string) {
  const file = nameFile(url);
  const running = underWay.get(file) ?? download(file, url);
  underWay.set(file, running);
  return running;
}

async function download(file: string, url: string) {
  try {
    if (await cuePlayer.download(file, url)) held = new Set(held).add(file);
  } finally {
    underWay.delete(file);
  }
}

/**
 * For example "en-female-names-name_plank.mp3". Slashes are replaced: the voice's name comes from a server, and could
 * lead into another folder.
 */
const nameFile = (url: string) => url.replace(/^(.*\/)?audio\//, '').replace(/[^\w.]/g, '-');
