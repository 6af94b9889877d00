import { withTimeLimit } from '@/platform/withTimeLimit';
import type { AudioCacheKeys } from '@/records/audio';
import { type Cue, coachVoice } from './coachVoice';
import { cueCache } from './cueCache';
import { subAudioCue } from './subAudioCue';

/** A workout that waits for its voice begins without it. */
const patience = 1000;

/**
 * The voice of the app. No failure of it reaches a caller: a cue that isn't on the phone is not heard, and the run
 * goes on.
 */
export const TarvoAudio = {
  /** Follows the person's setting. While it is false, no cue is downloaded or begins to play. */
  enabled: true,

  /** Begins the sound of a workout. */
  start: () => silently(() => withTimeLimit(cueCache.open(), patience)),

  /** Gets the cues of the workout ready. What is missing is downloaded while it goes on. */
  loadUrls(urls: string[]) {
    whileEnabled(() => cueCache.download(urls));
  },

  /** Gets the cues ready that come next. */
  prepareURls(urls: string[]) {
    TarvoAudio.loadUrls(urls);
  },

  /** Speaks now. */
  playUrls(urls: string | string[]) {
    whileEnabled(() => coachVoice.say(findCues(urls)));
  },

  /** Speaks after whatever is being said. Nothing cuts off the closing words of a talk. */
  queueUrl(url: string, isClosing = false) {
    whileEnabled(() => coachVoice.sayThen(findCues(url, isClosing)));
  },

  pause() {
    silently(coachVoice.pause);
  },

  /** Goes on where the pause has cut it off. */
  resume() {
    whileEnabled(coachVoice.resume);
  },

  /** Ends the sound of a workout. */
  finish() {
    silently(coachVoice.stop);
  },

  /** Speaks now, outside a workout. */
  playAdHocUrls: (urls: string | string[]) =>
    whileEnabled(async () => {
      await cueCache.open();
      coachVoice.say(findCues(urls));
    }),

  /** Downloads the cues of the plan, whose addresses leave language and voice open. */
  requestDownload: (templates: string[], { voice, locale }: AudioCacheKeys) =>
    whileEnabled(() => cueCache.fill(templates.map((template) => subAudioCue(template, voice, locale)))),

  retryFailed: () => silently(cueCache.fill),
  checkCacheHealth: () => silently(cueCache.check),
  onCacheEvent: cueCache.onEvent,
};

async function silently(work: () => unknown) {
  try {
    await work();
  } catch {}
}

async function whileEnabled(work: () => unknown) {
  if (TarvoAudio.enabled) await silently(work);
}

const findCues = (urls: string | string[], isClosing?: boolean): Cue[] =>
  [urls]
    .flat()
    .map(cueCache.find)
    .filter((file) => file !== undefined)
    .map((file) => ({ file, isClosing }));
