import { BackgroundTimerService, type TimerId } from '@/platform/backgroundTimer';
import { type CueList, cuePlayer } from '@/platform/cuePlayer';

export interface Cue {
  /** On this phone. */
  file: string;
  /** The closing words of a talk: only a pause cuts them off. */
  isClosing?: boolean;
}

/** A damaged file is never heard, and a phone call keeps the speaker for as long as it likes. */
const longestSilence = 3000;

let list: CueList | undefined;
/** From the one that is heard on. */
let cues: Cue[] = [];
let isPaused = false;
let silence: TimerId | undefined;

/** Says one thing after the other, and never two at once. */
export const coachVoice = {
  /** At once: what was being said, or was cut off by a pause, is out of date. */
  say(next: readonly Cue[]) {
    if (cues[0]?.isClosing) add(next);
    else begin([...cues.filter(({ isClosing }) => isClosing), ...next]);
  },

  /** After what is being said. */
  sayThen(next: readonly Cue[]) {
    if (list && !isPaused) add(next);
    else coachVoice.say(next);
  },

  pause() {
    if (!list || isPaused) return;
    isPaused = true;
    clearTimer();
    list.pause();
  },

  makeRoom() {
    if (!cues[0]?.isClosing) coachVoice.pause();
  },

  resume() {
    if (!list || !isPaused) return;
    isPaused = false;
    list.resume();
    waitForSound();
  },

  dropPaused() {
    if (isPaused) coachVoice.stop();
  },

  stop() {
    clearTimer();
    list?.stop();
    list = undefined;
    cues = [];
    isPaused = false;
  },
};

function add(next: readonly Cue[]) {
  for (const { file } of next) list?.add(file);
  cues.push(...next);
  coachVoice.resume();
}

function begin(next: readonly Cue[]) {
  coachVoice.stop();
  if (next.length === 0) return;
  cues = [...next];
  let heard = 0;
  const files = next.map(({ file }) => file);
  const begun = cuePlayer.play(files, ({ index, isOver }) => {
    if (list !== begun) return;
    cues.splice(0, index - heard);
    heard = index;
    // One that was added in the very last moment is still to be said.
    if (isOver) begin(cues.slice(1));
    else if (!isPaused) waitForSound();
  });
  list = begun;
  waitForSound();
}

function waitForSound() {
  clearTimer();
  silence = BackgroundTimerService.registerTimer(longestSilence, () => begin(cues.slice(1)));
}

function clearTimer() {
  if (silence !== undefined) BackgroundTimerService.clearTimer(silence);
  silence = undefined;
}
