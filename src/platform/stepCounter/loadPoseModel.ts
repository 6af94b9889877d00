import '@tensorflow/tfjs-backend-webgl';
import { setWasmPaths } from '@tensorflow/tfjs-backend-wasm';
import plainProgram from '@tensorflow/tfjs-backend-wasm/dist/tfjs-backend-wasm.wasm';
import program from '@tensorflow/tfjs-backend-wasm/dist/tfjs-backend-wasm-simd.wasm';
import { loadGraphModelSync } from '@tensorflow/tfjs-converter';
import { browser, env, expandDims, setBackend, Tensor, tidy } from '@tensorflow/tfjs-core';
import { type Body, toBody } from './body';
import weights from './movenet/movenet-lightning.bin';
import description from './movenet/movenet-lightning.json';

/** Finds the body in a square picture with this side. */
export type PoseModel = (picture: HTMLCanvasElement) => Promise<Body>;
export const PICTURE_SIDE = 192;

/** Fast enough for any runner: nothing faster is looked for. */
const GOOD_MS = 50;
/** A fast runner takes a step in 300 milliseconds, and it has to be seen in a few pictures. */
const WORST_MS = 120;

/** Works on the device's processor, or on its graphics card if that is faster. When both are too slow, it throws. */
export async function loadPoseModel(): Promise<PoseModel> {
  // Several processors at once are only for pages that are cut off from others.
  env().set('WASM_HAS_MULTITHREAD_SUPPORT', false);
  setWasmPaths({
    'tfjs-backend-wasm.wasm': plainProgram,
    'tfjs-backend-wasm-simd.wasm': program,
    'tfjs-backend-wasm-threaded-simd.wasm': program,
  });
  const processor = await tryOut('wasm');
  if (processor.ms <= GOOD_MS) return processor.findBody;
  const card = await tryOut('webgl');
  const best = card.ms < processor.ms ? card : processor;
  if (best.ms > WORST_MS) throw new Error(`A picture takes ${best.ms} ms`);
  await setBackend(best.backend);
  return best.findBody;
}

async function tryOut(backend: 'wasm' | 'webgl') {
  let ms = Number.POSITIVE_INFINITY;
  try {
    await setBackend(backend);
    const findBody = createModel();
    const picture = document.createElement('canvas');
    picture.width = picture.height = PICTURE_SIDE;
    // The first one takes longer than all others.
    for (let round = 0; round < 5; round += 1) {
      const start = performance.now();
      await findBody(picture);
      ms = Math.min(ms, performance.now() - start);
    }
    return { backend, ms, findBody };
  } catch {
    // There is no such card, or no such processor.
  }
}

function createModel(): PoseModel {
  const model = loadGraphModelSync([description, weights.buffer]);
  return async (picture) => {
    const found = tidy(() => model.predict(expandDims(browser.fromPixels(picture))));
    if (!(found instanceof Tensor)) throw new Error('The model finds something else');
    const figures = await found.data();
    found.dispose();
    return toBody(figures);
  };
}
