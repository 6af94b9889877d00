import path from 'node:path';
import { chromium } from '@playwright/test';
import { mark } from '../src/components/images/parts/markShape';
import { colors } from '../src/theme/colors';

// Phones need the app's icon as picture files. They are drawn from the same lines as the logo inside the app. Run this
// again after changing the logo: npx tsx scripts/drawAppIcons.ts

const green = colors.primary75;
const white = colors.grey0;
const assets = path.join(import.meta.dirname, '../assets');

const sign = (color: string, scale = 1) => `
  <g transform="translate(50 50) scale(${scale}) translate(-51.5 -50)"
     fill="none" stroke="${color}" stroke-width="${mark.lineWidth}" stroke-linecap="round">
    <circle cx="${mark.head.cx}" cy="${mark.head.cy}" r="${mark.head.r}" fill="${color}" stroke="none" />
    <path d="${mark.arms}" /><path d="${mark.body}" />
  </g>`;
const field = (cornerRadius: number) =>
  `<rect width="100" height="100" rx="${cornerRadius}" fill="${green}" />`;

const pictures = [
  // iOS rounds the corners itself and allows no transparency.
  { file: 'icon.png', size: 1024, drawing: field(0) + sign(white, 0.92) },
  // Android cuts the icon into a shape of its own. Only the middle two thirds are sure to be seen.
  { file: 'adaptive_icon.png', size: 1024, drawing: sign(white, 0.62) },
  // Android only shows the outline of this icon, in one colour.
  { file: 'notification_icon.png', size: 96, drawing: sign(white, 1.1) },
  { file: 'appicon_rounded.png', size: 720, drawing: field(23) + sign(white) },
  { file: 'favicon.png', size: 96, drawing: field(23) + sign(white, 1.05) },
];

drawAll();

async function drawAll() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium' });
  try {
    for (const { file, size, drawing } of pictures) {
      const page = await browser.newPage({ viewport: { width: size, height: size } });
      await page.setContent(
        `<style>body { margin: 0 } svg { display: block }</style>
         <svg width="${size}" height="${size}" viewBox="0 0 100 100">${drawing}</svg>`,
      );
      await page.screenshot({ path: path.join(assets, file), omitBackground: true });
      await page.close();
      console.log(`assets/${file}`);
    }
  } finally {
    await browser.close();
  }
}
