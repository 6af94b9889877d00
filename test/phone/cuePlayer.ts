import type { CuePlayer } from '../../src/platform/cuePlayer.types';

export type { CueList, CueReport } from '../../src/platform/cuePlayer.types';

/** Milliseconds between two reports, as on a phone. */
const step = 250;

interface Sound {
  file: string;
  /** Milliseconds since the epoch. */
  from: number;
  to: number;
  /** Whether it was heard to its end. */
  isWhole: boolean;
}

const usual = {
  /** Milliseconds. A sound ends with a report, so its length is rounded up to the next 250. */
  lengthOf: (_file: string) => 1500,
  isDamaged: (_file: string) => false,
  /** Whether a phone call has taken over the speaker. */
  isTaken: false,
  /** Whether the server has the file. Throws if there is no internet, or no room on the phone. */
  download: async (_file: string): Promise<boolean> => true,
};

export const phoneVoice = {
  ...usual,
  files: new Set<string>(),
  /** What came out of the speaker, in order. A sound that was paused and resumed is there twice. */
  heard: [] as Sound[],

  reset(files: Iterable<string> = []) {
    Object.assign(phoneVoice, usual, { files: new Set(files), heard: [] });
  },
};

export const cuePlayer: CuePlayer = {
  readFiles: async () => [...phoneVoice.files],

  async download(file) {
    const isThere = await phoneVoice.download(file);
    if (isThere) phoneVoice.files.add(file);
    return isThere;
  },

  play(files, report) {
    const list = [...files];
    let index = 0;
    let position = 0;
    let timer: ReturnType<typeof setInterval> | undefined;
    const silence = () => clearInterval(timer);

    function hear() {
      const file = list[index] ?? '';
      if (phoneVoice.isTaken || phoneVoice.isDamaged(file)) return;
      const sound = { file, from: Date.now(), to: 0, isWhole: false };
      timer = setInterval(() => {
        if (phoneVoice.isTaken) return silence();
        // Only added now: a sound that is stopped in the moment in which it starts is never heard.
        if (!sound.to) phoneVoice.heard.push(sound);
        position += step;
        sound.to = Date.now();
        sound.isWhole = position >= phoneVoice.lengthOf(file);
        const isOver = sound.isWhole && index + 1 === list.length;
        if (sound.isWhole) silence();
        report({ index, isOver });
        if (!sound.isWhole || isOver) return;
        index += 1;
        position = 0;
        hear();
      }, step);
    }

    hear();
    return { add: (file) => void list.push(file), pause: silence, resume: hear, stop: silence };
  },
};
