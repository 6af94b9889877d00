import { expect, it } from 'vitest';
import { calculateTrackableTimeRemaining, calculateTrackableTimeRun } from './trackableTime';

const start = '2024-05-01T08:00:00.000Z';

it.each([
  ['without a limit', undefined, start, undefined],
  ['with time left', 300, start, 240],
  ['that was paused', 300, undefined, 300],
  ['that has run for too long', 30, start, 0],
  ['paused in its last moment', 0, undefined, 0],
])('the time left of a part of a run %s', (_name, durationLimit, lastStartDate, expected) => {
  const trackable = { id: 'a', coachable: true, durationLimit, lastStartDate };
  expect(calculateTrackableTimeRemaining(trackable, '2024-05-01T08:01:00.000Z')).toBe(expected);
});

it.each([
  ['in one go', 0, 30, 29_980],
  ['with a pause', 10_700, 20, 20_010],
])('a sprint of 30 seconds counts as 30 seconds, %s', (_how, previouslyRun, durationLimit, latest) => {
  const endDate = new Date(Date.parse(start) + latest).toISOString();
  const sprint = { id: 'a', coachable: true, previouslyRun, durationLimit, lastStartDate: start, endDate };
  expect(calculateTrackableTimeRun(sprint)).toBe(30);
});
