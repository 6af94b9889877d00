import { ExerciseAudioGuideTriggerTypes } from '@/constants/audio';
import type { TarvoLanguages } from '@/constants/languages';
import { dispatch } from '@/core/dispatchService';
import { subAudioCue } from '@/device/audio/subAudioCue';
import { TarvoAudio } from '@/device/audio/TarvoAudio';
import { BackgroundTimerService, type TimerId } from '@/platform/backgroundTimer';
import type { ExerciseAudioGuide, ExerciseAudioGuideTrigger } from '@/records/audio';

interface TrackedExercise {
  guide: ExerciseAudioGuide;
  duration: number;
  locale: TarvoLanguages;
  voice: string;
  /** Those that have not spoken yet, each with its second of the exercise. */
  cues: { trigger: ExerciseAudioGuideTrigger; time: number }[];
}

let exercise: TrackedExercise | undefined;
let timers: TimerId[] = [];

/** Speaks the cues that belong to moments of a timed exercise. Its clock stands while the exercise is paused. */
export const ExerciseTimeTracker = {
  /** The cue spoken last. */
  currentTrigger: undefined as ExerciseAudioGuideTrigger | undefined,

  trackExercise(locale: TarvoLanguages, voice: string, guide: ExerciseAudioGuide, duration: number) {
    ExerciseTimeTracker.clearTimers(true);
    const cues = guide.triggers.map((trigger) => ({ trigger, time: getTime(trigger, duration) }));
    exercise = { guide, duration, locale, voice, cues };
    setTimers(exercise, 0);
  },

  /** With a reset, the guide is forgotten, too. */
  clearTimers(reset = false) {
    BackgroundTimerService.clearTimers(timers);
    timers = [];
    if (reset) exercise = undefined;
  },

  /** The exercise has run its time: what is due at its very end is said before the guide is forgotten. */
  finish() {
    const ended = exercise;
    ExerciseTimeTracker.clearTimers(true);
    if (!ended) return;
    for (const { trigger, time } of ended.cues) if (time >= ended.duration - 1) speak(trigger, ended);
  },

  pause() {
    if (exercise?.guide.isResumable) TarvoAudio.pause();
    ExerciseTimeTracker.clearTimers();
  },

  /** Takes the seconds that the exercise still has to run. What they leave behind isn't said any more. */
  resume(remaining: number) {
    ExerciseTimeTracker.clearTimers();
    if (!exercise) return;
    setTimers(exercise, exercise.duration - remaining);
    if (exercise.guide.isResumable) TarvoAudio.resume(true);
  },
};

const getTime = ({ type, value }: ExerciseAudioGuideTrigger, duration: number) =>
  type === ExerciseAudioGuideTriggerTypes.FRACTION ? value * duration : value;

function setTimers(tracked: TrackedExercise, elapsed: number) {
  timers = tracked.cues
    .filter(({ time }) => time >= elapsed)
    .map((cue) =>
      BackgroundTimerService.registerTimer((cue.time - elapsed) * 1000, () => {
        tracked.cues = tracked.cues.filter((other) => other !== cue);
        speak(cue.trigger, tracked);
      }),
    );
}

function speak(trigger: ExerciseAudioGuideTrigger, { voice, locale }: TrackedExercise) {
  ExerciseTimeTracker.currentTrigger = trigger;
  if (trigger.url) TarvoAudio.queueUrl(subAudioCue(trigger.url, voice, locale));
  if (trigger.action) dispatch(trigger.action);
}
