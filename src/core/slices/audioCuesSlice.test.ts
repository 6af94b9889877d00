import { configureStore } from '@reduxjs/toolkit';
import { expect, it } from 'vitest';
import { actions } from '@/core/actions';
import { reducers } from '@/core/rootState';
import { selectors } from '@/core/selectors';

it.each([
  ['before the first run', 'en', false, 3, { level: 'fr', voice: 'alto' }],
  ['with a plan', 'en', true, 3, { level: '3', voice: 'alto' }],
  ['at the lowest level', 'en', true, 0, { level: '0', voice: 'alto' }],
  ['while the plan is still to come', 'en', true, undefined, { level: 'fr', voice: 'alto' }],
  ['in a language with one voice', 'de', true, 3, { level: '3', voice: 'female' }],
] as const)(
  'asks for the cues of the runner’s level and language %s',
  (_when, locale, isDone, level, expected) => {
    const store = configureStore({ reducer: reducers });
    store.dispatch(actions.user.updateUserSettings({ locale }));
    store.dispatch(actions.user.setFirstRunCompleted(isDone));
    if (level !== undefined) store.dispatch(actions.workoutsPlan.setCurrentLevel(level));
    const features = selectors.experiments.getFeatures(store.getState());
    store.dispatch(actions.experiments.setFeatures({ ...features, audio_guides_group: 'alto' }));
    expect(selectors.audioCues.getAudioCacheKeys(store.getState())).toEqual({
      ...expected,
      locale,
      trainingPlanGroup: 'default',
    });
  },
);
