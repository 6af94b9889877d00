import { darken, lighten } from '@/components/images/parts/palette';
import { box, circle, ellipse, line, path, put } from './svg';

// Pieces of food on a plate, seen from above. Each is drawn around the point 0, 0, and is about 50 wide.

/** A slice of something round. `marks` are drawn on its inside, seeds for example. */
export const slice = (rim: string, inside: string, ...marks: string[]) =>
  [circle(2, 4, 25, darken(rim, 0.25)), circle(0, 0, 25, rim), circle(0, 0, 21, inside), ...marks].join('');

export const seeds = (color: string) => line('M0-11V-8M10-4 8-2M7 9 5 7M-7 9-5 7M-10-4-8-2', color, 4);

export const chambers = (color: string) =>
  path(
    'M-3-4C-8-17-17-10-16-2-14 1-7 0-3-4zM4-4C6-16 17-12 16-3 14 0 8 0 4-4zM0 3C-12 6-8 17 0 17S12 6 0 3z',
    color,
  );

export const wedge = (skin: string, flesh: string) =>
  [
    path('M-28 3C-20-20 20-20 28 3 18 16-18 16-28 3z', skin),
    path('M-28 3C-18-9 18-9 28 3 18 16-18 16-28 3z', flesh),
  ].join('');

export const cube = (color: string) =>
  [
    path(
      'M-19-13C-19-17-17-19-13-19H13C17-19 19-17 19-13V18C19 23 17 25 13 25H-13C-17 25-19 23-19 18z',
      darken(color, 0.2),
    ),
    box(-19, -19, 38, 36, color, 6),
    box(-13, -14, 22, 6, lighten(color, 0.35), 3),
  ].join('');

export const strip = (color: string) =>
  [
    line('M-18 6C-8-8 8-8 18 6', darken(color, 0.18), 15),
    line('M-18 3C-8-11 8-11 18 3', color, 14),
    line('M-10-5C-4-8 2-8 6-6', lighten(color, 0.4), 3),
  ].join('');

export const stick = (color: string) =>
  [
    box(-36, -5, 72, 15, darken(color, 0.2), 7),
    box(-36, -8, 72, 14, color, 7),
    line('M-26-4H6', lighten(color, 0.35), 3),
  ].join('');

export const floret = [
  path('M-8 8H8L10 30C6 34-6 34-10 30z', '#A9CE7D'),
  ...[
    [-16, 4, 13],
    [16, 4, 13],
    [-9, -12, 14],
    [10, -12, 14],
    [0, 2, 14],
  ].map(([x = 0, y = 0, radius = 0]) => circle(x, y, radius, '#4A8F43')),
  circle(-12, -14, 4, '#7CBB69'),
  circle(8, -15, 4, '#7CBB69'),
  circle(-1, -2, 4, '#7CBB69'),
].join('');

export const greens = (color: string) =>
  [
    path('M-34 4C-22-24 14-26 34 0 16 22-18 24-34 4z', color),
    path('M-34 4C-12 6 14 4 34 0 16 22-18 24-34 4z', darken(color, 0.14)),
    line('M-28 3C-8 4 10 3 24 1', lighten(color, 0.35), 2.5),
  ].join('');

export const pea = (color: string) =>
  [
    circle(1, 3, 15, darken(color, 0.22)),
    circle(0, 0, 15, color),
    circle(-5, -5, 4, lighten(color, 0.5)),
  ].join('');

/** Scrambled eggs, minced meat and the like. */
export const crumble = (color: string) =>
  [
    path(
      'M-28 6C-34-10-18-22-6-18 4-28 26-22 25-6 36 4 24 22 10 18 2 28-14 26-17 17-24 18-28 12-28 6z',
      darken(color, 0.14),
    ),
    path(
      'M-28 1C-34-14-18-25-6-21 4-31 26-25 25-9 36 1 24 18 10 14 2 24-14 22-17 13-24 14-28 7-28 1z',
      color,
    ),
    line('M-14-8C-8-14 0-10 2-4M8 4C12 0 16 2 17 5', lighten(color, 0.45), 4),
  ].join('');

/** Larger than the other pieces, since there is only one on a plate. */
export const steak = (color: string, stripes: string) =>
  put(
    { scale: 2 },
    path(
      'M-46 8C-48-14-18-28 10-26 34-24 50-12 48 6 46 24 24 32-4 32-28 32-45 26-46 8z',
      darken(color, 0.25),
    ),
    path('M-46 3C-48-19-18-32 10-30 34-28 50-16 48 2 46 19 24 27-4 27-28 27-45 21-46 3z', color),
    line('M-26-14C-16-6-16 8-24 17M-4-20C8-8 8 8-2 20M20-22C32-10 32 6 24 16', stripes, 3.5),
  );

export const toast = (crust: string, crumb: string) =>
  put(
    { scale: 2 },
    path(
      'M-30-8C-46-14-42-36-24-36H24C42-36 46-14 30-8V32C30 38 27 40 22 40H-22C-27 40-30 38-30 32z',
      darken(crust, 0.2),
    ),
    path(
      'M-30-12C-46-18-42-40-24-40H24C42-40 46-18 30-12V28C30 34 27 36 22 36H-22C-27 36-30 34-30 28z',
      crust,
    ),
    path(
      'M-24-14C-38-18-36-34-22-34H22C36-34 38-18 24-14V25C24 29 22 30 19 30H-19C-22 30-24 29-24 25z',
      crumb,
    ),
  );

export const puffedCake = (color: string) =>
  put(
    { scale: 1.5 },
    circle(2, 5, 44, darken(color, 0.25)),
    circle(0, 0, 44, color),
    circle(0, 0, 36, lighten(color, 0.35)),
    line(
      'M-20-14H-18M-4-24H-2M14-16H16M-26 4H-24M-8-2H-6M8 2H10M24 0H26M-14 18H-12M4 20H6M18 16H20',
      darken(color, 0.16),
      5,
    ),
  );

/** A pancake, or another fried cake. */
export const patty = (color: string) =>
  put(
    { scale: 1.4 },
    circle(2, 5, 42, darken(color, 0.3)),
    circle(0, 0, 42, lighten(color, 0.3)),
    circle(0, 0, 36, color),
    line('M-16-12C-8-20 6-20 14-14M-18 8H-17M0 2H1M16 12H17M-4 20H-3', darken(color, 0.16), 5),
  );

export const almond = (color: string) =>
  [
    path('M-26 2C-14-14 8-18 20-8 28 0 22 12 10 14-6 17-18 10-26 2z', color),
    line('M-16 2C-6-6 6-8 14-4M-10 7C0 4 8 3 14 3', darken(color, 0.22), 2.5),
  ].join('');

export const tube = (color: string) =>
  [
    path('M-30-7H22L32 13H-22z', darken(color, 0.2)),
    path('M-30-10H22L32 8H-22z', color),
    ellipse(27, -1, 5, 8, darken(color, 0.4)),
    line('M-20-4H14M-15 2H18', lighten(color, 0.3), 2),
  ].join('');

export const strawberry = [
  path('M0 24C-14 18-24 2-19-10-10-18 10-18 19-10 24 2 14 18 0 24z', '#D6404B'),
  line('M-9-2V0M9-2V0M0 6V8', '#F6C9A0', 3.5),
  path('M0-8-14-8-6-15 0-21 6-15 14-8z', '#4E9B47'),
].join('');

export const blueberry = [
  circle(1, 3, 14, '#333D75'),
  circle(0, 0, 14, '#4C5AA8'),
  circle(0, 0, 5, '#37427F'),
  circle(-6, -6, 3, '#8E99D6'),
].join('');
