import { darken, lighten, palette } from '@/components/images/parts/palette';
import type { Look } from '@/components/images/parts/shapeFigure';
import { toast } from './bites';
import { plate } from './drawDish';
import { apple, banana, broccoli, carrot, loaf } from './groceries';
import { people, standing } from './people';
import { autumn, day, forest, lake, morning, park, winter } from './places';
import { box, circle, ellipse, faded, line, path, put } from './svg';

const { ada, ben, cleo, eva, gia, hugo } = people;

const surface = (color: string) => box(0, 0, 1000, 640, color) + box(0, 440, 1000, 200, darken(color, 0.07));

const shoe = (color: string) =>
  [
    path(
      'M-186 66C-196-6-196-66-176-92-152-106-126-98-112-78-92-56-62-58-38-86L-14-104C16-40 66-6 128 10 184 22 214 44 212 82z',
      color,
    ),
    path(
      'M-186 66C-192 20-194-20-190-52-150-10-120 30-40 40 60 50 150 20 206 54 212 66 212 74 212 82z',
      darken(color, 0.14),
    ),
    path('M-38-86-14-104C-4-84 8-66 24-50L-6-34C-22-48-32-66-38-86z', lighten(color, 0.35)),
    line('M-22-46 10-72M4-22 36-48M34-2 64-28', palette.white, 11),
    path('M-130 62C-110 20-70-4-26-6-60 16-76 40-78 62z', palette.white),
    path('M-196 62C-120 78 140 72 214 66 226 92 214 116 180 116H-164C-196 116-204 90-196 62z', palette.white),
    path(
      'M-192 98C-120 104 120 104 218 96 214 110 202 120 180 120H-164C-180 120-190 112-192 98z',
      palette.ink,
    ),
  ].join('');

const food = (drawing: string, x: number, y: number, scale: number, turn = 0) =>
  put({ x, y, scale, turn }, put({ x: -50, y: -50 }, drawing));

const bubble = (x: number, y: number, isFromLeft: boolean) =>
  put(
    { x, y },
    path(isFromLeft ? 'M-34 30-60 78 10 34z' : 'M34 30 60 78-10 34z', palette.white),
    box(-84, -46, 168, 88, palette.white, 42),
    line('M-40-2H-39M0-2H1M40-2H41', palette.line, 17),
  );

const woolly = { legs: 'long', sleeves: 'long', hair: palette.red, hairdo: 'short' } satisfies Look;

/** The pictures for articles, by what the articles are about. */
export const subjects = {
  outlook: park(morning) + standing(gia, 'handsOnHips', 500),
  runAndWalk: [park(autumn), standing(eva, 'jog', 340), standing(hugo, 'walk', 630)].join(''),
  talk: [
    forest(day),
    standing(ben, 'jog', 370),
    standing(ada, 'jog', 620),
    bubble(490, 70, false),
    bubble(760, 84, true),
  ].join(''),
  shoes: [
    surface(lighten(palette.green, 0.82)),
    faded(0.12, ellipse(510, 468, 300, 26, palette.ink)),
    put({ x: 570, y: 270, scale: 1.15 }, shoe(darken(palette.blue, 0.1))),
    put({ x: 450, y: 334, scale: 1.3 }, shoe(palette.blue)),
  ].join(''),
  plate: [
    box(0, 0, 1000, 640, '#F3E3CC'),
    put(
      { x: 500, y: 320 },
      plate,
      put({ x: -30, y: 30, turn: -12, scale: 1.25 }, toast('#A66B3B', '#E3BC85')),
    ),
    food(banana('#F4CB45'), 590, 250, 2.5, 18),
  ].join(''),
  water: [
    surface('#DCE8F3'),
    faded(0.12, ellipse(500, 500, 230, 22, palette.ink)),
    put(
      { x: 400, y: 300 },
      box(-34, -216, 68, 46, palette.ink, 12),
      path(
        'M-56-176H56C76-160 80-140 80-116V-40C80-20 66-16 66 0S80 20 80 40V170C80 190 70 200 52 200H-52C-70 200-80 190-80 170V40C-80 20-66 16-66 0S-80-20-80-40V-116C-80-140-76-160-56-176z',
        palette.blue,
      ),
      path(
        'M36-176H56C76-160 80-140 80-116V-40C80-20 66-16 66 0S80 20 80 40V170C80 190 70 200 52 200H30C60 80 60-60 36-176z',
        darken(palette.blue, 0.16),
      ),
      path('M0 40C22 70 34 84 34 104A34 34 0 0 1-34 104C-34 84-22 70 0 40z', palette.white),
    ),
    put(
      { x: 610, y: 370 },
      path('M-84-130H84L66 116C65 126 58 130 50 130H-50C-58 130-65 126-66 116z', '#FFFFFFC0'),
      path('M-75-70H75L60 108C59 114 54 118 46 118H-46C-54 118-59 114-60 108z', '#8FC3E8'),
      ellipse(0, -70, 75, 12, '#B9DBF1'),
      line('M-50-40-42 70', palette.white, 9),
    ),
  ].join(''),
  heart: [
    box(0, 0, 1000, 640, '#FBE6E2'),
    circle(500, 300, 250, '#F8D6D0'),
    put(
      { x: 500, y: 300 },
      path(
        'M0 190C-130 100-200 30-200-60-200-190-50-210 0-100 50-210 200-190 200-60 200 30 130 100 0 190z',
        palette.red,
      ),
      path(
        'M120-160C170-150 200-116 200-60 200 30 130 100 0 190 100 80 170-40 120-160z',
        darken(palette.red, 0.14),
      ),
      line('M-260 10H-90L-50-70 10 90 50 10H260', palette.white, 18),
    ),
  ].join(''),
  soreKnee: [
    lake(morning),
    standing(cleo, 'holdKnee', 470),
    faded(0.35, circle(550, 384, 62, palette.red)),
    faded(0.5, circle(550, 384, 36, palette.red)),
  ].join(''),
  snow: [
    forest(winter),
    standing({ ...woolly, shirt: palette.blue, shoes: palette.sun }, 'jog'),
    ...[80, 230, 330, 640, 700, 880, 940, 420, 560].map((x, index) =>
      circle(x, 60 + ((index * 137) % 380), 8 + (index % 3) * 2, palette.white),
    ),
  ].join(''),
  groceries: [
    surface('#FBE9CF'),
    faded(0.12, ellipse(500, 500, 300, 24, palette.ink)),
    food(loaf('#A66B3B', '#E3BC85'), 400, 290, 2.8, -8),
    food(broccoli, 610, 290, 2.9, 10),
    food(carrot('#EE8434'), 300, 400, 2.2, 46),
    food(apple('#D2463C'), 500, 410, 2.2),
    food(banana('#F4CB45'), 680, 410, 2.2, -16),
  ].join(''),
  firstAid: [
    surface('#DCE9F2'),
    faded(0.12, ellipse(500, 500, 270, 24, palette.ink)),
    line('M420 170V150C420 120 436 110 460 110H540C564 110 580 120 580 150V170', palette.ink, 26),
    box(260, 164, 480, 330, palette.green, 44),
    path(
      'M640 164H696C724 164 740 180 740 208V450C740 478 724 494 696 494H560C660 420 680 280 640 164z',
      darken(palette.green, 0.13),
    ),
    circle(500, 328, 108, palette.white),
    line('M500 272V384M444 328H556', palette.green, 42),
  ].join(''),
  hat: [
    box(0, 0, 1000, 640, '#CFE0EE'),
    ...[90, 190, 270, 740, 800, 910, 690].map((x, index) =>
      circle(x, 70 + ((index * 173) % 460), 9 + (index % 3) * 4, palette.white),
    ),
    put(
      { x: 500, y: 320 },
      circle(0, -196, 50, palette.white),
      path('M-170 90C-180-90-110-170 0-170S180-90 170 90z', palette.red),
      path('M60-160C140-130 176-50 170 90H60C100 0 100-90 60-160z', darken(palette.red, 0.13)),
      line('M-110 60V-50M-55 60V-96M0 60V-110M55 60V-96M110 60V-50', lighten(palette.red, 0.25), 12),
      box(-196, 66, 392, 100, palette.white, 40),
      line('M-140 92V140M-84 92V140M-28 92V140M28 92V140M84 92V140M140 92V140', palette.mist, 12),
    ),
  ].join(''),
} satisfies Record<string, string>;

export type Subject = keyof typeof subjects;
