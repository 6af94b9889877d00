import { writeFile } from 'node:fs/promises';
import path from 'node:path';
import { chromium } from '@playwright/test';
import type { Shape } from '../server/assets/movements/createCamera';
import { drawMovement } from '../server/assets/movements/drawMovement';
import type { Movement } from '../server/assets/movements/Movement';
import { jogInPlace, movements } from '../server/assets/movements/movements';
import { lengthOf } from '../server/assets/movements/poseAt';
import { colors } from '../src/theme/colors';
import { writeFilm } from './writeFilm';

// Records the clips in which the app explains something, and the clips of exercises for the local backend. Run this
// again after changing a drawing or a movement: npx tsx scripts/recordClips.ts [name…]

type Pen = OffscreenCanvasRenderingContext2D;

interface Clip<Given> {
  /** Then the clip starts over, so its last picture has to lead to its first one. */
  seconds: number;
  height: number;
  /** The size of the file, roughly. */
  bytes: number;
  /** Runs in the browser's page, so it can only use what is passed to it. */
  draw: (pen: Pen, seconds: number, given: Given) => void;
  given: Given;
}

const clipWidth = 720;
/** Pictures a second. */
const clipRate = 25;

recordAll(process.argv.slice(2));

/** Records all clips, or only those with these names. */
async function recordAll(wanted: readonly string[]) {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium' });
  const page = await browser.newPage();
  // Browsers only encode films in pages from a safe address. "http://localhost" counts as one.
  await page.route('**/*', (route) => route.fulfill({ contentType: 'text/html', body: '' }));
  await page.goto('http://localhost');
  // tsx adds calls of this helper to the code, and the page doesn't have it.
  await page.evaluate('globalThis.__name = (value) => value');

  const record = async <Given>(file: string, createClip: () => Clip<Given>) => {
    const { name, base } = path.parse(file);
    if (wanted.length && !wanted.includes(name)) return;
    const { draw, given, ...clip } = createClip();
    await page.evaluate(`globalThis.draw = ${draw}`);
    const { setup, pictures } = await page.evaluate(pack, {
      ...clip,
      given: given as unknown,
      width: clipWidth,
      rate: clipRate,
    });
    const film = writeFilm({
      width: clipWidth,
      height: clip.height,
      rate: clipRate,
      setup: Buffer.from(setup, 'base64'),
      pictures: pictures.map((picture) => Buffer.from(picture, 'base64')),
    });
    await writeFile(path.join(import.meta.dirname, '..', file), film);
    console.log(`${base}: ${clip.seconds.toFixed(1)} seconds, ${film.length} bytes`);
  };

  try {
    await record('src/assets/videos/exercises_tutorial.mp4', () => ({
      seconds: 5,
      height: 720,
      bytes: 80_000,
      draw: drawLongPress,
      given: colors,
    }));
    await record('src/assets/videos/pose_workout_tutorial.mp4', () =>
      film(jogInPlace, { rounds: 4, height: 1280, bytes: 80_000 }),
    );
    for (const [name, movement] of Object.entries(movements)) {
      await record(`server/assets/files/${name}.mp4`, () => film(movement, { height: 432, bytes: 47_000 }));
    }
  } finally {
    await browser.close();
  }
}

function film(
  movement: Movement,
  { rounds = 1, ...clip }: Pick<Clip<unknown>, 'height' | 'bytes'> & { rounds?: number },
) {
  const seconds = rounds * lengthOf(movement.moments);
  const pictures = Array.from({ length: Math.round(seconds * clipRate) }, (_, index) =>
    drawMovement(movement, index / clipRate, { width: clipWidth, height: clip.height }),
  );
  return { ...clip, seconds, draw: paint, given: { rate: clipRate, pictures } };
}

/** Draws and packs one picture after the other. Runs in the page. */
async function pack({
  seconds,
  width,
  height,
  rate,
  bytes,
  given,
}: Omit<Clip<unknown>, 'draw'> & { width: number; rate: number }) {
  const draw: Clip<unknown>['draw'] = Reflect.get(globalThis, 'draw');
  const canvas = new OffscreenCanvas(width, height);
  const pen = canvas.getContext('2d', { willReadFrequently: true });
  if (!pen) throw new Error('This browser does not draw');

  const toText = (data: Uint8Array) => btoa(Array.from(data, (byte) => String.fromCharCode(byte)).join(''));
  const pictures: string[] = [];
  let setup = '';
  const encoder = new VideoEncoder({
    output: (chunk, { decoderConfig } = {}) => {
      const data = new Uint8Array(chunk.byteLength);
      chunk.copyTo(data);
      pictures.push(toText(data));
      if (decoderConfig?.description)
        setup = toText(new Uint8Array(decoderConfig.description as ArrayBuffer));
    },
    error: (error) => {
      throw error;
    },
  });
  const configure = (bitrate: number) =>
    encoder.configure({
      codec: 'avc1.42E01F',
      avc: { format: 'avc' },
      // The drawings have flat colours and sharp edges.
      contentHint: 'detail',
      width,
      height,
      framerate: rate,
      bitrate,
    });

  const bitrate = (bytes * 8) / seconds;
  // The first picture gets twenty times the data, because the others only hold what has changed since.
  configure(bitrate * 20);
  for (let index = 0; index < Math.round(seconds * rate); index += 1) {
    draw(pen, index / rate, given);
    const picture = new VideoFrame(canvas, { timestamp: (index / rate) * 1e6 });
    encoder.encode(picture, { keyFrame: index === 0 });
    picture.close();
    if (index === 0) {
      await encoder.flush();
      configure(bitrate);
    }
  }
  await encoder.flush();
  return { setup, pictures };
}

function paint(pen: Pen, seconds: number, { rate, pictures }: { rate: number; pictures: Shape[][] }) {
  const trace = (outlines: Shape['outlines']) => {
    const trail = new Path2D();
    for (const outline of outlines) {
      for (const [x, y] of outline) trail.lineTo(x, y);
      trail.closePath();
    }
    return trail;
  };
  for (const { color, outlines, within } of pictures[Math.round(seconds * rate)] ?? []) {
    pen.save();
    if (within) pen.clip(trace([within]));
    pen.fillStyle = color;
    pen.fill(trace(outlines));
    pen.restore();
  }
}

/** Shows a finger that is held on an exercise further down in the list. That exercise then becomes the current one. */
function drawLongPress(pen: Pen, seconds: number, palette: typeof colors) {
  /** Rises smoothly from 0 to 1 between these two seconds of the clip. */
  const ease = (from: number, to: number) => {
    const share = Math.min(Math.max((seconds - from) / (to - from), 0), 1);
    return share * share * (3 - 2 * share);
  };
  const fill = (color: string, x: number, y: number, width: number, height: number, radius = 0) => {
    pen.fillStyle = color;
    pen.beginPath();
    pen.roundRect(x, y, width, height, radius);
    pen.fill();
  };

  fill(palette.primary10, 0, 0, 720, 720);
  fill(palette.grey100, 128, -60, 464, 840, 56);
  pen.save();
  pen.beginPath();
  pen.roundRect(142, -46, 436, 812, 44);
  pen.clip();
  fill(palette.grey0, 142, 0, 436, 720);

  const rowHeight = 120;
  const jump = ease(2.3, 2.8) - ease(4.5, 5);
  for (let row = -3; row < 9; row += 1) {
    const y = 180 + (row - jump * 2) * rowHeight;
    const isDone = row < 0 || (row < 2 && jump > 0.5);
    const isCurrent = row === (jump > 0.5 ? 2 : 0);
    fill(isDone ? palette.grey10 : palette.grey0, 142, y, 436, rowHeight);
    if (isCurrent) {
      const progress = row === 0 ? 0.25 + seconds * 0.1 : (seconds - 2.6) * 0.2;
      fill(
        palette.activePrimary,
        142,
        y,
        436 * Math.max(row === 0 && seconds > 4 ? 0.25 : progress, 0),
        rowHeight,
      );
    }
    fill(
      isDone ? palette.grey25 : palette.grey100,
      172,
      y + 50,
      [190, 150, 220, 170][(row + 4) % 4] ?? 0,
      20,
      10,
    );
    fill(isDone ? palette.grey25 : palette.grey50, 484, y + 50, 64, 20, 10);
    fill(palette.grey10, 142, y + rowHeight - 2, 436, 2);
  }
  pen.restore();

  const away = 1 - ease(0.5, 1) + ease(2.6, 3.1);
  const hold = ease(1.1, 1.25) - ease(2.3, 2.45);
  const x = 400 + away * 420;
  const y = 480 + away * 260;
  pen.lineCap = 'round';
  pen.lineWidth = 12;
  pen.strokeStyle = palette.primary75;
  pen.beginPath();
  pen.arc(x, y, 62, -Math.PI / 2, -Math.PI / 2 + ease(1.2, 2.3) * 2 * Math.PI);
  if (hold > 0) pen.stroke();
  pen.translate(x, y);
  pen.rotate(-0.6);
  const width = 68 - hold * 8;
  fill('#E3A37F', -width / 2, -width / 2, width, 520, width / 2);
  fill('#F3C7AC', -width / 3.4, -width / 2 + 7, width / 1.7, 40, 18);
  pen.resetTransform();
}
