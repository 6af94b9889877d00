import { BackgroundTimerService, type TimerId } from '@/platform/backgroundTimer';
import { type CueList, cuePlayer } from '@/platform/cuePlayer';

export interface Cue {
  /** The name of the file on this phone. */
  file: string;
  /** The closing words of a talk: only a pause cuts them off. */
  isClosing?: boolean;
}

/**
 * Milliseconds. If nothing has been heard for so long, the next cue has its turn. The file may be damaged, or a phone
 * call may have taken the speaker.
 */
const longestSilence = 3000;

let list: CueList | undefined;
/** The cue that is being heard, and those that come after it. */
let cues: Cue[] = [];
let isPaused = false;
let silence: TimerId | undefined;

/** Says one thing after the other, and never two at once. */
export const coachVoice = {
  /**
   * Says these cues at once, in place of what is being said or was cut off by a pause. The closing words of a talk are
   * finished first.
   */
  say(next: readonly Cue[]) {
    if (cues[0]?.isClosing) add(next);
    else begin([...cues.filter(({ isClosing }) => isClosing), ...next]);
  },

  /** Says these cues after what is being said. If a pause has cut that off, they take its place. */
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
    // A cue that was added in the very last moment hasn't been said yet.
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
