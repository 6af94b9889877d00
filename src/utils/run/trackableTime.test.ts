import { expect, it } from 'vitest';
import { calculateTrackableTimeRemaining } from './trackableTime';

const start = '2024-05-01T08:00:00.000Z';

it.each([
  ['without a limit', undefined, start, undefined],
  ['with time left', 300, start, 240],
  ['that was paused', 300, undefined, 300],
  ['that has run for too long', 30, start, 0],
  ['paused in its last moment', 0, undefined, 0],
])('a stretch %s', (_name, durationLimit, lastStartDate, expected) => {
  const trackable = { id: 'a', coachable: true, durationLimit, lastStartDate };
  expect(calculateTrackableTimeRemaining(trackable, '2024-05-01T08:01:00.000Z')).toBe(expected);
});
