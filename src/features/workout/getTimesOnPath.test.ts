import { expect, it } from 'vitest';
import { makeRunningSectionsFromResults } from '@/utils/run/runningSections';
import { recordTrack } from '../../../test/recordedTrack';
import { getTimesOnPath } from './getTimesOnPath';

it('finds the points of an exercise even if the phone’s own clock is wrong', () => {
  const track = recordTrack(new Date('2026-03-02T10:00:00.000Z'));
  const exercise = { id: '1', coachable: false, startDate: '2026-03-02T13:01:00.000Z', startPoint: 30 };
  const times = getTimesOnPath({ ...exercise, endDate: '2026-03-02T12:02:00.000Z' }, track);
  const result = { times, distance: 1000, trackingTime: 600, elevationGain: 120, avgSpeed: 1.5 };
  const { points } = makeRunningSectionsFromResults([result], { path: track });
  expect(points).toEqual([track.slice(30)]);
});
