import '@tensorflow/tfjs-backend-webgl';
import { setWasmPaths } from '@tensorflow/tfjs-backend-wasm';
import plainProgram from '@tensorflow/tfjs-backend-wasm/dist/tfjs-backend-wasm.wasm';
import program from '@tensorflow/tfjs-backend-wasm/dist/tfjs-backend-wasm-simd.wasm';
import { loadGraphModel } from '@tensorflow/tfjs-converter';
import { browser, env, expandDims, io, setBackend, Tensor, tidy } from '@tensorflow/tfjs-core';
import { type Body, toBody } from './body';
import weights from './movenet/movenet-lightning.bin';
import description from './movenet/movenet-lightning.json';

/** Finds the body in a square picture with this side. */
export type PoseModel = (picture: HTMLCanvasElement) => Promise<Body>;
export const PICTURE_SIDE = 192;

/**
 * The longest time that one picture may take. A fast runner takes a step in 300 milliseconds, and each has to be seen
 * in several pictures.
 */
const longestPictureMs = 100;
const trialMs = 2000;

/** The model runs on the processor, or on the graphics card if the processor is too slow. Throws if both are. */
export async function loadPoseModel(slowest = longestPictureMs): Promise<PoseModel> {
  // Browsers allow several threads only to pages that are isolated from all others, and this one isn't.
  env().set('WASM_HAS_MULTITHREAD_SUPPORT', false);
  setWasmPaths({
    'tfjs-backend-wasm.wasm': plainProgram,
    'tfjs-backend-wasm-simd.wasm': program,
    'tfjs-backend-wasm-threaded-simd.wasm': program,
  });
  for (const device of ['wasm', 'webgl']) {
    const findBody = await tryOut(device, slowest).catch(() => undefined);
    if (findBody) return findBody;
  }
  throw new Error('Nothing here is fast enough to count by');
}

async function tryOut(device: string, slowest: number) {
  if (!(await setBackend(device))) return undefined;
  const findBody = await createModel();
  const picture = document.createElement('canvas');
  picture.width = picture.height = PICTURE_SIDE;
  // The first pictures take much longer than all later ones, and the phone may be busy. So it has two seconds to become
  // fast enough.
  const end = performance.now() + trialMs;
  for (let round = 0; round < 5 || performance.now() < end; round += 1) {
    const start = performance.now();
    await findBody(picture);
    if (performance.now() - start <= slowest) return findBody;
  }
  return undefined;
}

async function createModel(): Promise<PoseModel> {
  const weightSpecs = description.weightsManifest.flatMap((group) => group.weights);
  const parts = { modelTopology: description.modelTopology, weightSpecs, weightData: weights.buffer };
  const model = await loadGraphModel(io.fromMemory(parts));
  return async (picture) => {
    const found = tidy(() => model.predict(expandDims(browser.fromPixels(picture))));
    if (!(found instanceof Tensor)) throw new Error('The model has found something else');
    const figures = await found.data();
    found.dispose();
    return toBody(figures);
  };
}
