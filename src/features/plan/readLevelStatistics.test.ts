import { expect, it } from 'vitest';
import { readLevelStatistics } from './readLevelStatistics';

it('leaves out a level whose figures would break the screen, and keeps the others', () => {
  const reply = JSON.parse(
    '{ "1": { "runsCompleted": 2 }, "2": { "displayPace": { "km": 6 } }, "3": "none" }',
  );
  expect(readLevelStatistics(reply)).toEqual({ 1: { runsCompleted: 2 } });
});
