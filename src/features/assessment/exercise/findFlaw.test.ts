import { expect, it } from 'vitest';
import { findFlaw } from './findFlaw';

it.each([
  ['a minute of running', 160, 59, 59, undefined],
  ['a few pictures without legs', 152, 59, 54, undefined],
  ['a phone that is too busy for its camera', 130, 48, 48, 'mlAssessment:cameraFailed'],
  ['feet outside the picture', 130, 59, 48, 'mlAssessment:cantSeeYou'],
  ['somebody who only stands there', 3, 59, 59, 'mlAssessment:cantSeeYou'],
])('gives the right advice after %s', (_case, steps, watchedSeconds, followedSeconds, advice) => {
  expect(findFlaw({ steps, watchedSeconds, followedSeconds })).toBe(advice);
});
