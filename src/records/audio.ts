import type { UnknownAction } from '@reduxjs/toolkit';
import type {
  AudioCoachingOperators,
  AudioCoachingTypes,
  AudioCuesVoices,
  ExerciseAudioGuideTriggerTypes,
  ExerciseAudioGuideTypes,
} from '@/constants/audio';
import type { TarvoLanguages } from '@/constants/languages';
import type { TrainingPlanGroup } from '@/constants/user';

/** A change of one coaching rule, applied when another one has spoken. */
export interface AudioCoachingRuleChange {
  type: AudioCoachingTypes;
  enable: boolean;
  /**
   * The change is only made while this other rule is enabled. Otherwise, the changed rule just stays silent for its
   * `sleepStep`.
   */
  ifEnabled?: AudioCoachingTypes;
}

/** One thing the coach says, and when. Ticks count the location points of the workout. */
export interface AudioCoachingRule {
  type: AudioCoachingTypes;
  enabled: boolean;
  /** Survives the change of rules at the next exercise. */
  persistent?: boolean;
  /** Plays left; without it, any number. */
  reps?: number;
  /** The metres of the exercise under way, or the pace of the run. */
  watching: 'distance' | 'activePace.paceMS';
  operator: AudioCoachingOperators;
  operand: number;
  /** Ticks of silence after the rule was enabled or put off. */
  sleepStep?: number;
  sleepUntil?: number;
  onTriggered?: AudioCoachingRuleChange[];
}

/**
 * The voice of a cue, which is a folder on the server. The experiment service may name a voice that this version
 * doesn't know yet. `isVoice` makes the compiler refuse a language that is passed by mistake.
 */
export type CueVoice = AudioCuesVoices | (string & { readonly isVoice: true });

/** What identifies the cues that a runner needs. */
export interface AudioCacheKeys {
  /** The plan's level as text, or "fr" before the first run. */
  level: string;
  locale: TarvoLanguages;
  voice: CueVoice;
  trainingPlanGroup: TrainingPlanGroup;
}

export interface ExerciseAudioGuideTrigger {
  /** Seconds from the exercise's start, or a fraction of its duration. */
  value: number;
  type: ExerciseAudioGuideTriggerTypes;
  url: string;
  /** Dispatched when the trigger fires. */
  action?: UnknownAction;
  /** True if this cue is finished even when the workout ends or another cue is due. */
  nonInterruptable?: boolean;
}

/** Cues spoken at fixed moments of a timed exercise. */
export interface ExerciseAudioGuide {
  type: ExerciseAudioGuideTypes;
  /** Pausing the exercise pauses the sound, too. */
  isResumable: boolean;
  triggers: ExerciseAudioGuideTrigger[];
}
