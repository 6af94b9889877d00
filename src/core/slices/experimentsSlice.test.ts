import { expect, it } from 'vitest';
import { defaultFeaturesValues } from '@/constants/features';
import { ExperimentsSlice, experimentsSelectors } from './experimentsSlice';

const { addAttribute, addAttributes, clear, setFeatures } = ExperimentsSlice.actions;
type ExperimentsAction = Parameters<typeof ExperimentsSlice.reducer>[1];
const stateAfter = (...actions: ExperimentsAction[]) => ({
  experiments: actions.reduce(ExperimentsSlice.reducer, ExperimentsSlice.getInitialState()),
});

it('forgets the person at sign-out and keeps what describes the phone', () => {
  const state = stateAfter(
    addAttributes({ mobile_os: 'ios', build_number: 7, email: 'ada@example.com', language: 'en' }),
    addAttribute('language', 'fr'),
    setFeatures({ fr_coach: true }),
  );
  expect(experimentsSelectors.getAttributes(state).language).toBe('fr');
  const { attributes, features } = ExperimentsSlice.reducer(state.experiments, clear());
  expect(attributes).toEqual({ mobile_os: 'ios', build_number: 7 });
  expect(features).toEqual(defaultFeaturesValues);
});

it('lists the features with a plain value, and gives them to the backend as texts', () => {
  const state = stateAfter(
    setFeatures({ a: true, b: 2, c: null, d: { x: 1 }, e: [1], f: Infinity, g: 'device' }),
  );
  expect(experimentsSelectors.getAllTestsInBEFormat(state)).toEqual({ a: 'true', b: '2', g: 'device' });
  expect(experimentsSelectors.getAllFeatures(state).map(({ key }) => key)).toEqual(['a', 'b', 'f', 'g']);
});

it('notes the local time at which a person has met an experiment', () => {
  const { payload } = ExperimentsSlice.actions.viewedExperiment({ key: 'coach' }, { variationId: 1 });
  expect(payload.timestamp).toMatch(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/);
});
