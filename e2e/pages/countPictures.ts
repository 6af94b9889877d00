import { createStepCount } from '../../src/platform/stepCounter/createStepCount';
import { loadPoseModel, PICTURE_SIDE } from '../../src/platform/stepCounter/loadPoseModel';
import { drawRunner } from '../drawRunner';

/** Hands pictures of a drawn runner to the step counter, one after the other, each with its time. */
async function countPictures(stepsPerMinute: number, seconds: number) {
  // The pictures wait for it.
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
