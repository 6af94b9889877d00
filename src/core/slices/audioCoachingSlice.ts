import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AudioCoachingTypes } from '@/constants/audio';
import { type PersistConfig, unchanged } from '@/core/sliceTools';
import type { AudioCoachingRule, AudioCoachingRuleChange } from '@/records/audio';

export interface AudioCoachingState {
  enabled: boolean;
  /** How many location points have come while the coach was enabled. Rules measure their pauses in them. */
  tick: number;
  /** At most one rule of each type. */
  rules: AudioCoachingRule[];
}

const initialState: AudioCoachingState = { enabled: false, tick: 0, rules: [] };

export const AudioCoachingSlice = createSlice({
  name: 'audioCoaching',
  initialState,
  reducers: {
    setEnabled(state, { payload }: PayloadAction<boolean>) {
      state.enabled = payload;
    },
    /** Persistent rules stay when the next exercise brings new ones. A new rule of the same type is left out. */
    setRules(state, { payload }: PayloadAction<AudioCoachingRule[]>) {
      const rules = state.rules.filter(({ persistent }) => persistent);
      for (const rule of payload) {
        if (!rules.some(({ type }) => type === rule.type)) rules.push(rule);
      }
      state.rules = rules;
    },
    onTick(state) {
      if (state.enabled) state.tick += 1;
    },
    onHandleRules: unchanged,
    triggerAudioCue({ rules }, { payload }: PayloadAction<AudioCoachingTypes>) {
      const rule = findRule(rules, payload);
      if (rule?.reps !== undefined) rule.reps -= 1;
    },
    enableRule({ rules, tick }, { payload }: PayloadAction<AudioCoachingRuleChange>) {
      const { type, enable, ifEnabled } = payload;
      const rule = findRule(rules, type);
      if (!rule) return;
      const wakesAt = rule.sleepStep === undefined ? undefined : tick + rule.sleepStep;
      if (ifEnabled && !findRule(rules, ifEnabled)?.enabled && wakesAt !== undefined) {
        rule.sleepUntil = wakesAt;
        return;
      }
      const hasPlaysLeft = rule.reps === undefined || rule.reps > 0;
      rule.enabled = enable && hasPlaysLeft;
      if (rule.enabled && wakesAt !== undefined) rule.sleepUntil = wakesAt;
    },
    coachTrackable: unchanged,
    clear: () => initialState,
  },
});

const findRule = (rules: AudioCoachingRule[], wanted: AudioCoachingTypes) =>
  rules.find(({ type }) => type === wanted);

export const audioCoachingConfig: PersistConfig<AudioCoachingState> = { key: 'audioCoaching' };

interface WithAudioCoaching {
  audioCoaching: AudioCoachingState;
}

export const audioCoachingSelectors = {
  getRules: ({ audioCoaching }: WithAudioCoaching) => audioCoaching.rules,
  getTick: ({ audioCoaching }: WithAudioCoaching) => audioCoaching.tick,
  isEnabled: ({ audioCoaching }: WithAudioCoaching) => audioCoaching.enabled,
};
