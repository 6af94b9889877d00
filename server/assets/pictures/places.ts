import { darken, lighten, palette } from '@/components/images/parts/palette';
import { box, circle, ellipse, faded, line, path, put } from './svg';

// Places where people walk and run, 1000 by 640. The people are at about y = 520: the app writes texts over the part
// below.

interface Light {
  sky: string;
  sun: string;
  far: string;
  middle: string;
  near: string;
  way: string;
  leaves: string;
}

const sand = lighten(palette.sun, 0.74);

export const day: Light = {
  sky: palette.sky,
  sun: palette.sun,
  far: palette.haze,
  middle: palette.meadow,
  near: palette.leaf,
  way: sand,
  leaves: palette.leaf,
};
export const morning: Light = {
  ...day,
  sky: palette.glow,
  far: '#D3EBCB',
  middle: '#A3D9A6',
  near: '#62C07E',
  leaves: '#57B573',
};
export const evening: Light = {
  sky: '#F9D9C7',
  sun: '#F58F68',
  far: '#CDB9D6',
  middle: '#8FA9B8',
  near: '#5E8F8C',
  way: '#EED3BE',
  leaves: '#5E8F8C',
};
export const autumn: Light = {
  sky: '#FBF0DD',
  sun: palette.sun,
  far: '#F0D6A4',
  middle: '#E3B36B',
  near: '#B9A659',
  way: '#F3E3C6',
  leaves: '#DE9048',
};
export const winter: Light = {
  sky: '#CFE0EE',
  sun: '#FFF3D9',
  far: '#E3EDF5',
  middle: '#D3E2EE',
  near: '#F4F8FB',
  way: '#E0EAF2',
  leaves: '#8DB5B0',
};

const sun = ({ sun: color, sky }: Light, x: number, y: number) =>
  circle(x, y, 92, lighten(sky, 0.5)) + circle(x, y, 56, color);

const cloud = (x: number, y: number, scale = 1) =>
  put(
    { x, y, scale: 2.4 * scale },
    path('M-30 10A10 10 0 0 1-27-9.5 15 15 0 0 1 0-15 12 12 0 0 1 20-7.5 9 9 0 0 1 27 10z', palette.white),
  );

const tree = (x: number, y: number, scale: number, color: string) =>
  put(
    { x, y, scale },
    line('M0 0V-90M0-50 22-80', palette.bark, 11),
    path(
      'M-62-110C-70-150-44-166-36-172-30-214 34-214 42-174 74-162 74-112 48-100 30-78-46-76-62-110z',
      color,
    ),
    path(
      'M14-203C44-196 40-180 42-174 74-162 74-112 48-100 36-86 0-82-26-86 40-96 50-160 14-203z',
      darken(color, 0.1),
    ),
  );

const pine = (x: number, y: number, scale: number, color: string) =>
  put(
    { x, y, scale },
    box(-6, -34, 12, 34, palette.bark),
    path('M0-210 42-130H24L58-70H34L66-22H-66L-34-70H-58L-24-130H-42z', color),
    path('M0-210 42-130H24L58-70H34L66-22H8C20-80 14-150 0-210z', darken(color, 0.12)),
  );

const backdrop = ({ sky }: Light) => box(0, 0, 1000, 640, sky);
const farHills = ({ far }: Light) =>
  path('M0 330C140 240 270 230 430 300 590 210 790 220 1000 320V640H0z', far);
const middleHills = ({ middle }: Light) =>
  path('M0 400C220 330 420 350 590 384 760 340 890 350 1000 386V640H0z', middle);
const ground = ({ near, way }: Light) =>
  path('M0 452C300 424 700 424 1000 452V640H0z', near) +
  path('M0 514C300 490 700 490 1000 514V578C700 556 300 556 0 578z', way);

export const park = (light: Light) =>
  [
    backdrop(light),
    sun(light, 790, 130),
    cloud(250, 120),
    cloud(560, 76, 0.7),
    farHills(light),
    middleHills(light),
    tree(110, 452, 1.25, light.leaves),
    tree(270, 440, 0.85, darken(light.leaves, 0.08)),
    tree(900, 450, 1.15, light.leaves),
    ground(light),
  ].join('');

export const forest = (light: Light) =>
  [
    backdrop(light),
    sun(light, 210, 130),
    farHills(light),
    ...[30, 170, 300, 420, 590, 700, 830, 960].map((x, index) =>
      pine(x, 440, 1.1 + (index % 3) * 0.2, lighten(light.leaves, 0.35)),
    ),
    ...[90, 250, 780, 920].map((x, index) =>
      pine(x, 462, 1.55 + (index % 2) * 0.3, darken(light.leaves, 0.1)),
    ),
    ground(light),
  ].join('');

export const lake = (light: Light) =>
  [
    backdrop(light),
    sun(light, 300, 150),
    cloud(720, 100),
    path('M0 300C130 200 260 210 400 300H620C740 200 880 210 1000 280V340H0z', light.far),
    path('M0 320C100 270 200 280 300 326H720C820 276 910 280 1000 310V350H0z', light.middle),
    box(0, 324, 1000, 150, '#B5D6EA'),
    line('M240 352H360M262 376H338M284 398H318', light.sun, 8),
    line('M60 380H150M640 356H750M820 392H910M500 410H580', palette.white, 6),
    pine(70, 460, 0.9, light.leaves),
    ground(light),
  ].join('');

export const city = (light: Light) =>
  [
    backdrop(light),
    sun(light, 220, 150),
    cloud(640, 90, 0.8),
    ...[
      [40, 230, 110],
      [160, 300, 90],
      [560, 210, 100],
      [670, 280, 120],
      [800, 190, 90],
      [900, 260, 110],
    ].map(([x = 0, y = 0, width = 0]) =>
      [
        box(x, y, width, 260, light.far),
        line(
          [30, 66, 102].map((down) => `M${x + 24} ${y + down}H${x + width - 22}`).join(''),
          lighten(light.far, 0.5),
          10,
        ),
      ].join(''),
    ),
    path('M0 410H1000V640H0z', light.middle),
    tree(120, 452, 0.9, light.leaves),
    tree(880, 452, 1, light.leaves),
    ground(light),
  ].join('');

export const track = (light: Light) =>
  [
    backdrop(light),
    sun(light, 760, 120),
    cloud(260, 100, 0.9),
    farHills(light),
    tree(90, 400, 0.8, light.middle),
    tree(210, 396, 0.6, light.middle),
    tree(920, 396, 0.75, light.middle),
    path('M0 384C300 372 700 372 1000 384V640H0z', light.near),
    path('M0 440C300 426 700 426 1000 440V640H0z', '#D9705C'),
    line(
      'M0 476C300 462 700 462 1000 476M0 526C300 514 700 514 1000 526M0 590C300 582 700 582 1000 590',
      '#F6CFC3',
      6,
    ),
  ].join('');

/** A hill that rises to the right, by one in three. In the middle, its ground is at about y = 500. */
export const slope = (light: Light) =>
  [
    backdrop(light),
    sun(light, 250, 140),
    cloud(520, 90, 0.8),
    path('M0 420C200 330 330 300 520 330 700 220 860 180 1000 190V640H0z', light.far),
    path('M0 560C260 470 420 440 600 360 760 290 880 260 1000 220V640H0z', light.middle),
    pine(860, 330, 1.1, light.leaves),
    pine(950, 300, 0.8, light.leaves),
    pine(130, 560, 1, light.leaves),
    path('M0 640 1000 306V640z', light.near),
    path('M0 640 1000 312V372L190 640z', light.way),
  ].join('');

const stepDepth = 74;
/** Each step is 74 deep and 44 high. The one in the middle is at y = 500. */
export const stairs = (light: Light) =>
  [
    backdrop(light),
    sun(light, 230, 140),
    cloud(450, 90, 0.8),
    farHills(light),
    middleHills(light),
    tree(110, 520, 1.2, light.leaves),
    path('M0 500C200 480 400 500 1000 560V640H0z', light.near),
    ...Array.from({ length: 12 }, (_, index) => {
      const [x, y] = [130 + index * stepDepth, 676 - index * 44];
      return (
        box(x, y, 1000 - x, 640 - y + 1, index % 2 ? '#D9CFC2' : '#D2C7B8') +
        box(x, y, stepDepth + 2, 10, '#EFE7DB')
      );
    }),
  ].join('');

export const room = (wall: string) =>
  [
    box(0, 0, 1000, 640, wall),
    ...[90, 620].map((x) =>
      [
        box(x, 60, 290, 250, palette.white, 12),
        box(x + 14, 74, 262, 222, palette.sky, 4),
        path(`M${x + 14} 250C${x + 90} 200 ${x + 190} 210 ${x + 276} 244V296H${x + 14}z`, palette.meadow),
        line(`M${x + 145} 74V296`, palette.white, 12),
      ].join(''),
    ),
    box(0, 452, 1000, 188, lighten(palette.bark, 0.62)),
    box(0, 444, 1000, 12, palette.white),
  ].join('');

export const plant = (x: number, y: number) =>
  put(
    { x, y },
    path(
      'M0-50C-70-90-80-160-60-190-20-170 0-110 0-50zM0-50C70-100 76-170 50-210 10-180-6-110 0-50zM0-50C-14-130-10-200 0-240 24-200 22-110 0-50z',
      palette.leaf,
    ),
    path('M-40-60H40L30 10H-30z', '#C9704F'),
  );

/** In the middle, where the runner is, the belt is at y = 544. */
export const treadmill = (rise = 0) =>
  [
    faded(0.12, ellipse(510, 596, 300, 18, palette.ink)),
    put(
      { x: 320, y: 552, turn: -rise },
      line('M336 0 398-280', palette.line, 20),
      line('M408-280H318', '#595b61', 20),
      box(-80, -8, 440, 36, palette.ink, 18),
      box(-60, -8, 400, 12, '#595b61', 6),
    ),
  ].join('');

export const mat = (color: string) =>
  [
    faded(0.1, ellipse(500, 568, 350, 20, palette.ink)),
    path('M190 532H810L850 564H150z', color),
    path('M150 564H850V572H150z', darken(color, 0.2)),
  ].join('');

/** The finish: a banner over the way, between two posts. */
export const finish = [
  line('M236 500V60M764 500V60', palette.line, 14),
  box(222, 34, 556, 70, palette.white),
  ...Array.from({ length: 16 }, (_, index) =>
    box(222 + index * 34.75, index % 2 ? 34 : 69, 34.75, 35, palette.ink),
  ),
].join('');
