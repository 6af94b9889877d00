import { ExerciseAudioGuideTriggerTypes } from '@/constants/audio';
import type { TarvoLanguages } from '@/constants/languages';
import { dispatch } from '@/core/dispatchService';
import { BackgroundTimerService, type TimerId } from '@/platform/backgroundTimer';
import type { CueVoice, ExerciseAudioGuide, ExerciseAudioGuideTrigger } from '@/records/audio';
import { subAudioCue } from './subAudioCue';
import { TarvoAudio } from './TarvoAudio';

interface TrackedExercise {
  guide: ExerciseAudioGuide;
  duration: number;
  locale: TarvoLanguages;
  voice: CueVoice;
  /** The cues that haven't been spoken yet, each with the second of the exercise at which it is due. */
  cues: { trigger: ExerciseAudioGuideTrigger; time: number }[];
}

const longestDelayMs = 5000;

let exercise: TrackedExercise | undefined;
let timers: TimerId[] = [];

/** Speaks the cues that belong to moments of a timed exercise. Its clock stands while the exercise is paused. */
export const ExerciseTimeTracker = {
  /** The cue spoken last. */
  currentTrigger: undefined as ExerciseAudioGuideTrigger | undefined,

  /** False after a restart of the app. */
  hasGuide: () => exercise !== undefined,

  trackExercise(locale: TarvoLanguages, voice: CueVoice, guide: ExerciseAudioGuide, duration: number) {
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

  /** Called when the exercise's time is over. Cues that are due in its last second are still spoken. */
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

  /** `remaining` is how many seconds the exercise still has to run. Cues that were due before that are left out. */
  resume(remaining: number) {
    ExerciseTimeTracker.clearTimers();
    if (!exercise) return;
    setTimers(exercise, exercise.duration - remaining);
    if (exercise.guide.isResumable) TarvoAudio.resume();
  },
};

const getTime = ({ type, value }: ExerciseAudioGuideTrigger, duration: number) =>
  type === ExerciseAudioGuideTriggerTypes.FRACTION ? value * duration : value;

/** The workout's clock counts whole seconds, so a cue may be due within the second that has just passed. */
function setTimers(tracked: TrackedExercise, elapsed: number) {
  const startedAt = Date.now() - elapsed * 1000;
  timers = tracked.cues
    .filter(({ time }) => time >= elapsed - 1)
    .map((cue) =>
      BackgroundTimerService.registerTimer((cue.time - elapsed) * 1000, () => {
        tracked.cues = tracked.cues.filter((other) => other !== cue);
        // After a phone has slept, several cues would come at once, all of them too late. They are left out.
        const isOutdated = Date.now() - startedAt - cue.time * 1000 > longestDelayMs;
        if (!isOutdated) speak(cue.trigger, tracked);
      }),
    );
}

function speak(trigger: ExerciseAudioGuideTrigger, { voice, locale }: TrackedExercise) {
  ExerciseTimeTracker.currentTrigger = trigger;
  if (trigger.url) {
    TarvoAudio.queueUrl(subAudioCue(trigger.url, voice, locale), trigger.nonInterruptable);
  }
  if (trigger.action) dispatch(trigger.action);
}
