import { writeFile } from 'node:fs/promises';
import { chromium } from '@playwright/test';
import { colors } from '@/theme/colors';

/**
 * Draws the clip that stands for every exercise's video, and writes it to the file named on the command line:
 * `npx tsx server/assets/recordExerciseClip.ts server/assets/files/exercise.mp4`
 */
async function record(file: string) {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium' });
  const page = await browser.newPage();
  // tsx wraps inner functions in this helper of its own, which the page lacks.
  await page.evaluate('globalThis.__name = (value) => value');
  const video = await page.evaluate(drawAndRecord, colors);
  await browser.close();
  await writeFile(file, Buffer.from(video, 'base64'));
}

/**
 * Runs in the page: two jumping jacks in two seconds, ending where they began, so that a loop shows no seam.
 */
async function drawAndRecord(palette: typeof colors) {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 480;
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('This browser does not draw');

  const limb = (color: string, width: number, ...points: [number, number][]) => {
    pen.strokeStyle = color;
    pen.lineWidth = width;
    pen.beginPath();
    for (const point of points) pen.lineTo(...point);
    pen.stroke();
  };

  const draw = (seconds: number) => {
    const open = (1 - Math.cos(seconds * 2 * Math.PI)) / 2;
    const hop = Math.abs(Math.sin(seconds * 2 * Math.PI)) * 16;
    pen.fillStyle = palette.primary10;
    pen.fillRect(0, 0, 480, 480);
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
  };

  const parts: Blob[] = [];
  const recorder = new MediaRecorder(canvas.captureStream(30), {
    mimeType: 'video/mp4;codecs=avc1.42E01E',
    videoBitsPerSecond: 500_000,
  });
  recorder.ondataavailable = ({ data }) => parts.push(data);
  const stopped = new Promise((resolve) => {
    recorder.onstop = resolve;
  });
  draw(0);
  recorder.start();
  const start = performance.now();
  await new Promise<void>((resolve) => {
    const tick = () => {
      const seconds = (performance.now() - start) / 1000;
      draw(Math.min(seconds, 2));
      if (seconds < 2) requestAnimationFrame(tick);
      else resolve();
    };
    tick();
  });
  recorder.stop();
  await stopped;
  const bytes = new Uint8Array(await new Blob(parts).arrayBuffer());
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

record(process.argv[2] ?? 'exercise.mp4');
