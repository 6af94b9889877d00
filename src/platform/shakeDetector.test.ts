import { expect, it } from 'vitest';
import { createShakeDetector } from './shakeDetector';

const still = () => 0;
/** A movement to and fro: how often a second, and how strongly, in units of gravity. */
const swing = (frequency: number, force: number) => (seconds: number) =>
  force * Math.sin(2 * Math.PI * frequency * seconds);

it.each([
  ['lying on a table', still, still, 0],
  ['in the hand of a sprinter', swing(2, 1.5), swing(4, 2), 0],
  ['shaken for three seconds', swing(4.5, 2.5), still, 3],
])('%s', (_, x, y, shakes) => {
  const isShake = createShakeDetector();
  let count = 0;
  for (let time = 0; time < 3000; time += 20) {
    if (isShake({ x: x(time / 1000), y: y(time / 1000), z: 1 }, time)) count += 1;
  }
  expect(count).toBe(shakes);
});
