import { createStepCount } from '../../src/platform/stepCounter/createStepCount';
import { loadPoseModel, PICTURE_SIDE } from '../../src/platform/stepCounter/loadPoseModel';
import { drawRunner } from '../drawRunner';

/** Draws a runner picture by picture, and gives each one to the step counter, with its time. Returns the steps. */
async function countPictures(stepsPerMinute: number, seconds: number) {
  // Infinity: the model may be as slow as it likes, because each picture waits for it.
  const findBody = await loadPoseModel(Number.POSITIVE_INFINITY);
  const count = createStepCount();
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = PICTURE_SIDE;
  const pen = canvas.getContext('2d', { willReadFrequently: true });
  let steps = 0;
  for (let second = 0; pen && second < seconds; second += 1 / picturesPerSecond) {
    drawRunner(pen, second, stepsPerMinute);
    ({ steps } = count(await findBody(canvas), second * 1000));
  }
  return steps;
}

const picturesPerSecond = 12;

Object.assign(globalThis, { countPictures });
