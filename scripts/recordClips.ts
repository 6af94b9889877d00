import { writeFile } from 'node:fs/promises';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { colors } from '../src/theme/colors';

// The clips that the app explains itself with, and the one that the local backend has for every exercise. Run this again after changing a drawing, on a machine that has
// nothing else to do, because they are recorded as they play (npx tsx scripts/recordClips.ts).

type Pen = CanvasRenderingContext2D;

interface Clip {
  /** Below src/assets/videos. */
  file: string;
  /** After these it starts over, so its last picture is its first. */
  seconds: number;
  /** Every picture is 720 wide. */
  height: number;
  /** Runs in the page, and so knows nothing but what it is given. */
  draw: (pen: Pen, seconds: number, palette: typeof colors) => void;
}

const clips: Clip[] = [
  { file: 'exercises_tutorial.mp4', seconds: 5, height: 720, draw: drawLongPress },
  { file: 'pose_workout_tutorial.mp4', seconds: 4, height: 1280, draw: drawJogging },
  { file: '../../../server/assets/files/exercise.mp4', seconds: 2, height: 432, draw: drawJumpingJacks },
];

recordAll(process.argv[2]);

/** All of them, or the one in this file. */
async function recordAll(wanted?: string) {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium' });
  try {
    for (const { file, seconds, height, draw } of clips) {
      if (wanted && file !== wanted) continue;
      const page = await browser.newPage();
      // tsx wraps inner functions in this helper of its own, which the page lacks.
      await page.evaluate('globalThis.__name = (value) => value');
      await page.evaluate(`globalThis.draw = ${draw}`);
      const video = await page.evaluate(record, { seconds, height, palette: colors });
      await writeFile(
        path.join(import.meta.dirname, '../src/assets/videos', file),
        Buffer.from(video, 'base64'),
      );
    }
  } finally {
    await browser.close();
  }
}

/** Runs in the page. */
async function record({
  seconds,
  height,
  palette,
}: Omit<Clip, 'file' | 'draw'> & { palette: typeof colors }) {
  const draw: Clip['draw'] = Reflect.get(globalThis, 'draw');
  const canvas = document.createElement('canvas');
  canvas.width = 720;
  canvas.height = height;
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('This browser does not draw');
  const parts: Blob[] = [];
  const recorder = new MediaRecorder(canvas.captureStream(30), {
    mimeType: 'video/mp4;codecs=avc1.42E01F',
    videoBitsPerSecond: 400_000,
  });
  recorder.ondataavailable = ({ data }) => parts.push(data);
  const stopped = new Promise((resolve) => {
    recorder.onstop = resolve;
  });
  draw(pen, 0, palette);
  recorder.start();
  const start = performance.now();
  for (let now = 0; now < seconds; now = (performance.now() - start) / 1000) {
    draw(pen, now, palette);
    await new Promise(requestAnimationFrame);
  }
  recorder.stop();
  await stopped;
  const bytes = new Uint8Array(await new Blob(parts).arrayBuffer());
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

/** A finger is held on an exercise further down, which takes the place of the one under way. */
function drawLongPress(pen: Pen, seconds: number, palette: typeof colors) {
  /** From 0 to 1 while the clip passes from one second to the other. */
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

/** Somebody runs in place in front of a phone that leans on the floor. */
function drawJogging(pen: Pen, seconds: number, palette: typeof colors) {
  const limb = (color: string, width: number, ...points: [number, number][]) => {
    pen.strokeStyle = color;
    pen.lineWidth = width;
    pen.beginPath();
    for (const point of points) pen.lineTo(...point);
    pen.stroke();
  };
  const step = seconds * 3 * Math.PI;
  const hop = Math.abs(Math.sin(step)) * 18;

  pen.fillStyle = palette.primary10;
  pen.fillRect(0, 0, 720, 1280);
  pen.save();
  pen.translate(-72, 200);
  pen.scale(1.2, 1.2);
  pen.fillStyle = 'rgba(15,18,25,.12)';
  pen.beginPath();
  pen.ellipse(360, 630, 90 - hop, 12, 0, 0, 7);
  pen.fill();
  pen.lineCap = pen.lineJoin = 'round';
  pen.save();
  pen.translate(360, -hop);
  for (const side of [-1, 1]) {
    const lift = Math.max(side * Math.sin(step), 0);
    const knee: [number, number] = [side * 26, 500 - lift * 62];
    const foot: [number, number] = [side * 26, 610 - lift * 96];
    limb(palette.grey100, 38, [side * 20, 398], knee, foot);
    limb(palette.red100, 30, [foot[0], foot[1] + 10], [foot[0] + side * 10, foot[1] + 14]);
    const swing = Math.max(-side * Math.sin(step), 0);
    const elbow: [number, number] = [side * 86, 316];
    limb('#E3A37F', 27, [side * 46, 242], elbow, [side * (70 - swing * 22), 326 - swing * 96]);
  }
  limb('#C98B6B', 24, [0, 190], [0, 230]);
  limb(palette.blue100, 74, [-14, 260], [14, 260], [6, 376], [-6, 376], [-14, 260]);
  pen.fillStyle = '#E3A37F';
  pen.beginPath();
  pen.arc(0, 156, 44, 0, 7);
  pen.fill();
  pen.fillStyle = palette.grey100;
  pen.beginPath();
  pen.arc(0, 150, 45, Math.PI, 0);
  pen.fill();
  pen.restore();
  limb(palette.grey100, 18, [596, 690], [566, 560]);
  limb(palette.grey50, 10, [606, 690], [640, 690], [590, 640]);
  pen.restore();
}

/** Two in two seconds. The player is wide and low, and shows all of somebody in a picture of its own shape. */
function drawJumpingJacks(pen: Pen, seconds: number, palette: typeof colors) {
  const limb = (color: string, width: number, ...points: [number, number][]) => {
    pen.strokeStyle = color;
    pen.lineWidth = width;
    pen.beginPath();
    for (const point of points) pen.lineTo(...point);
    pen.stroke();
  };

  const open = (1 - Math.cos(seconds * 2 * Math.PI)) / 2;
  const hop = Math.abs(Math.sin(seconds * 2 * Math.PI)) * 16;
  pen.fillStyle = palette.primary10;
  pen.fillRect(0, 0, 720, 432);
  pen.save();
  // Clear of the phone's own signs at the top.
  pen.translate(168, 62);
  pen.scale(0.8, 0.8);
  pen.fillStyle = 'rgba(15,18,25,.12)';
  pen.beginPath();
  pen.ellipse(240, 432, 62 + open * 34 - hop, 9, 0, 0, 7);
  pen.fill();
  pen.save();
  pen.translate(240, -hop);
  pen.lineCap = pen.lineJoin = 'round';
  for (const side of [-1, 1]) {
    const foot = side * (18 + open * 62);
    limb(palette.grey100, 27, [side * 13, 268], [side * (17 + open * 28), 342], [foot, 412]);
    limb(palette.red100, 21, [foot, 420], [foot + side * 12, 422]);
    const angle = 0.25 + open * 2.5;
    const elbow: [number, number] = [side * (34 + Math.sin(angle) * 50), 168 + Math.cos(angle) * 50];
    const hand: [number, number] = [
      elbow[0] + side * Math.sin(angle + 0.2 * open) * 48,
      elbow[1] + Math.cos(angle + 0.2 * open) * 48,
    ];
    limb('#E3A37F', 19, [side * 32, 166], elbow, hand);
  }
  limb('#C98B6B', 17, [0, 130], [0, 160]);
  limb(palette.blue100, 52, [-10, 178], [10, 178], [4, 256], [-4, 256], [-10, 178]);
  pen.fillStyle = '#E3A37F';
  pen.beginPath();
  pen.arc(0, 108, 30, 0, 7);
  pen.fill();
  pen.fillStyle = palette.grey100;
  pen.beginPath();
  pen.arc(0, 104, 31, Math.PI, 0);
  pen.fill();
  pen.restore();
  pen.restore();
}
