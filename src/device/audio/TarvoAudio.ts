import { dispatchService } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import { withTimeLimit } from '@/platform/withTimeLimit';
import type { AudioCacheKeys } from '@/records/audio';
import { type Cue, coachVoice } from './coachVoice';
import { cueCache } from './cueCache';
import { subAudioCue } from './subAudioCue';

/** A workout that waits for its voice begins without it. */
const patience = 1000;

/**
 * The voice of the app. No failure of it reaches a caller: a cue that isn't on the phone is not heard, and the run
 * goes on. While the person has switched it off, no cue is downloaded or begins to play.
 */
export const TarvoAudio = {
  /** Begins the sound of a workout. */
  start: () => silently(() => withTimeLimit(cueCache.open(), patience)),

  /** Gets the cues of the workout ready. What is missing is downloaded while it goes on. */
  loadUrls(urls: string[]) {
    whileOn(() => cueCache.download(urls));
  },

  /** Gets the cues ready that come next. */
  prepareURls(urls: string[]) {
    TarvoAudio.loadUrls(urls);
  },

  /** Speaks now. */
  playUrls(urls: string | string[]) {
    speak(() => coachVoice.say(findCues(urls)));
  },

  /** Speaks after whatever is being said. Nothing cuts off the closing words of a talk. */
  queueUrl(url: string, isClosing = false) {
    speak(() => coachVoice.sayThen(findCues(url, isClosing)));
  },

  pause() {
    silently(coachVoice.pause);
  },

  /** Something else is to be said soon. Until then nothing is heard but the closing words of a talk. */
  makeRoom() {
    silently(coachVoice.makeRoom);
  },

  /** Goes on where the pause has cut it off. */
  resume() {
    speak(coachVoice.resume);
  },

  /** Ends the sound of a workout. */
  finish() {
    silently(coachVoice.stop);
  },

  /** Speaks now, outside a workout. */
  playAdHocUrls: (urls: string | string[]) =>
    speak(async () => {
      await cueCache.open();
      coachVoice.say(findCues(urls));
    }),

  /** Downloads the cues of the plan, whose addresses leave language and voice open. */
  requestDownload: (templates: string[], { voice, locale }: AudioCacheKeys) =>
    whileOn(() => cueCache.fill(templates.map((template) => subAudioCue(template, voice, locale)))),

  retryFailed: () => silently(cueCache.fill),
  checkCacheHealth: () => silently(cueCache.check),
  onCacheEvent: cueCache.onEvent,
};

async function silently(work: () => unknown) {
  try {
    await work();
  } catch {}
}

/** Before there is a store, there is nobody who could have switched it off. */
function isOn() {
  const state = dispatchService.getStore()?.getState();
  return !state || selectors.user.isAudioUserEnabled(state);
}

async function whileOn(work: () => unknown) {
  if (isOn()) await silently(work);
}

/** What a pause has cut off is out of date once the workout has gone on in silence. */
const speak = (work: () => unknown) => silently(isOn() ? work : coachVoice.dropPaused);

const findCues = (urls: string | string[], isClosing?: boolean): Cue[] =>
  [urls]
    .flat()
    .map(cueCache.find)
    .filter((file) => file !== undefined)
    .map((file) => ({ file, isClosing }));
