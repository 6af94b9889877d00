import { TarvoAudioCacheEvent } from '@/constants/audio';
import { cuePlayer } from '@/platform/cuePlayer';

const atOnce = 4;

/** What is on this phone, by the names of the files. */
let held: ReadonlySet<string> | undefined;
/** What the plan needs. Nothing, until somebody has said so since the app was started. */
let wanted: readonly string[] = [];
const underWay = new Map<string, Promise<void>>();
const listeners = new Set<(event: TarvoAudioCacheEvent) => void>();

/**
 * The files of the coach's voice. The plan says what is needed and the phone's folder what is there. Nothing else is
 * stored, so a start of the app finds the truth, whatever has happened to the one before.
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

  /** Downloads what is missing of these cues, which from now on are those that the plan needs. */
  async fill(urls = wanted) {
    await cueCache.open();
    wanted = urls;
    if (!isComplete()) {
      report(TarvoAudioCacheEvent.DOWNLOADING);
      await cueCache.download(urls);
    }
    reportState();
  },

  /** The system may have cleared the folder. Before the plan has said what it needs, nothing there is of any use. */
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
        // Without internet, or on a full phone, the next one would fare no better.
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

/** "en-female-names-name_plank.mp3". The voice's name comes from outside, and could lead into another folder. */
const nameFile = (url: string) => url.replace(/^(.*\/)?audio\//, '').replace(/[^\w.]/g, '-');
