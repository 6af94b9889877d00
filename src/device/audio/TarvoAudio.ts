import { dispatchService } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import { withTimeLimit } from '@/platform/withTimeLimit';
import type { AudioCacheKeys } from '@/records/audio';
import { type Cue, coachVoice } from './coachVoice';
import { cueCache } from './cueCache';
import { subAudioCue } from './subAudioCue';

/** Milliseconds. If the phone takes longer to list the coach's files, the workout begins without them. */
const patience = 1000;

/**
 * The coach's voice. It never throws: a cue that isn't on the phone is not heard, and the run goes on. While the person
 * has switched the voice off, nothing begins to play, and only the cues of the workout under way are downloaded. The
 * person may switch the voice on in mid-run, where there is no internet.
 */
export const TarvoAudio = {
  /** Called when a workout begins. Finds out which cues are on the phone. */
  start: () => silently(() => withTimeLimit(cueCache.open(), patience)),

  /** Gets the cues of the workout ready. What is missing is downloaded while it goes on. */
  loadUrls(urls: string[]) {
    silently(() => cueCache.download(urls));
  },

  /** Gets the cues ready that come next. */
  prepareURls(urls: string[]) {
    TarvoAudio.loadUrls(urls);
  },

  /** Speaks at once. What is being said is cut off, unless it is the closing words of a talk. */
  playUrls(urls: string | string[]) {
    speak(() => coachVoice.say(findCues(urls)));
  },

  /**
   * Speaks after what is being said. With `isClosing`, these are the closing words of a talk, which no other cue cuts
   * off.
   */
  queueUrl(url: string, isClosing = false) {
    speak(() => coachVoice.sayThen(findCues(url, isClosing)));
  },

  pause() {
    silently(coachVoice.pause);
  },

  /** Pauses the voice because something else will be said in a moment. The closing words of a talk go on. */
  makeRoom() {
    silently(coachVoice.makeRoom);
  },

  /** Goes on where the pause has cut it off. */
  resume() {
    speak(coachVoice.resume);
  },

  /** Called when a workout ends. Silences the voice. */
  finish() {
    silently(coachVoice.stop);
  },

  /** Speaks at once, outside a workout. */
  playAdHocUrls: (urls: string | string[]) =>
    speak(async () => {
      await cueCache.open();
      coachVoice.say(findCues(urls));
    }),

  /** Downloads the cues of the plan. In their addresses, language and voice are still placeholders. */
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

/** True before there is a store: nobody can have switched the voice off by then. */
function isOn() {
  const state = dispatchService.getStore()?.getState();
  return !state || selectors.user.isAudioUserEnabled(state);
}

async function whileOn(work: () => unknown) {
  if (isOn()) await silently(work);
}

/**
 * If the voice is switched off, a cue that a pause has cut off is dropped. When the voice is switched on again, that
 * cue would be out of date.
 */
const speak = (work: () => unknown) => silently(isOn() ? work : coachVoice.dropPaused);

const findCues = (urls: string | string[], isClosing?: boolean): Cue[] =>
  [urls]
    .flat()
    .map(cueCache.find)
    .filter((file) => file !== undefined)
    .map((file) => ({ file, isClosing }));
