import { darken, lighten, palette } from '@/components/images/parts/palette';
import { createDice } from './createDice';
import { box, circle, ellipse, line, path, put } from './svg';

// Food as it is found in a shop, in a square of 100 by 100. It is shown no larger than a fingertip, in a circle.

const { white } = palette;
const stalk = '#7A5B3A';
const foliage = '#4E9B47';

export const apple = (color: string) =>
  [
    path(
      'M50 35C42 27 21 28 20 51 19 69 32 85 42 85 46 85 47 83 50 83S54 85 58 85C68 85 81 69 80 51 79 28 58 27 50 35z',
      color,
    ),
    path(
      'M66 30C76 33 80 41 80 51 81 69 68 85 58 85 54 85 53 83 50 83 66 76 75 54 66 30z',
      darken(color, 0.14),
    ),
    ellipse(33, 47, 5, 9, lighten(color, 0.4)),
    line('M50 37C50 29 52 24 56 19', stalk, 5),
    path('M55 29C58 17 69 14 78 17 75 27 66 32 55 29z', foliage),
  ].join('');

export const pear = (color: string) =>
  [
    path(
      'M50 22C59 22 62 30 63 38 65 48 79 54 79 68 79 82 66 88 50 88S21 82 21 68C21 54 35 48 37 38 38 30 41 22 50 22z',
      color,
    ),
    path(
      'M58 24C62 28 62 33 63 38 65 48 79 54 79 68 79 82 66 88 50 88 74 76 66 62 58 48 55 40 58 32 58 24z',
      darken(color, 0.13),
    ),
    ellipse(35, 64, 5, 9, lighten(color, 0.4)),
    line('M50 24C50 18 52 14 55 10', stalk, 5),
  ].join('');

/** Anything round: a tomato, an orange. `marks` are drawn on it. */
export const ball = (color: string, ...marks: string[]) =>
  [
    ellipse(50, 54, 33, 31, color),
    path('M66 27C88 38 88 76 56 84.6 76 70 78 46 66 27z', darken(color, 0.13)),
    ellipse(33, 47, 5, 8, lighten(color, 0.4)),
    ...marks,
  ].join('');

export const crown = path('M50 34 35 40 42 30 30 23 45 24 50 13 55 24 70 23 58 30 65 40z', foliage);

export const onion = (color: string) =>
  [
    path('M50 12C52 26 60 30 70 37 90 51 83 84 50 86 17 84 10 51 30 37 40 30 48 26 50 12z', color),
    line('M50 24C34 42 32 68 45 85M50 24C66 42 68 68 55 85', darken(color, 0.2), 2.5),
    line('M45 87 43 91M50 87V92M55 87 57 91', stalk, 2.5),
  ].join('');

export const banana = (color: string) =>
  [
    path('M26 22C17 56 38 84 78 82L84 74C58 72 42 52 40 24L37 14 28 15z', color),
    path('M26 22C17 56 38 84 78 82L81 78C46 78 30 54 26 22z', darken(color, 0.14)),
    path('M27 23 28 15 37 14 39 23zM78 82 84 74 87 78 82 83z', stalk),
  ].join('');

export const lemon = (color: string) =>
  put(
    { x: 50, y: 50, turn: -28 },
    path(
      'M-42 0C-36-2-36-8-30-15-16-31 16-31 30-15 36-8 36-2 42 0 36 2 36 8 30 15 16 31-16 31-30 15-36 8-36 2-42 0z',
      color,
    ),
    path('M42 0C36 2 36 8 30 15 16 31-16 31-30 15-34 11-35 7-37 3-10 20 20 16 42 0z', darken(color, 0.12)),
    ellipse(-12, -13, 9, 4, lighten(color, 0.55)),
  );

export const berries = [
  put(
    { x: 36, y: 50, scale: 0.95 },
    path('M0 32C-12 26-24 8-22-6-20-18-8-18 0-14 8-18 20-18 22-6 24 8 12 26 0 32z', '#D6404B'),
    line('M-11-2V0M0 4V6M11-2V0M-6 14V16M6 14V16', '#F6C9A0', 3),
    path('M0-10-15-10-8-18-16-24-4-22 0-30 4-22 16-24 8-18 15-10z', foliage),
  ),
  ...[
    [70, 36],
    [66, 66],
  ].map(([x = 0, y = 0]) =>
    [
      circle(x, y, 16, '#4C5AA8'),
      circle(x - 2, y - 3, 6, '#37427F'),
      circle(x - 8, y + 3, 2.5, '#8E99D6'),
    ].join(''),
  ),
].join('');

export const pepper = (color: string) =>
  [
    path(
      'M50 34C42 24 18 25 18 50 18 68 28 87 38 87 44 87 46 84 50 84S56 87 62 87C72 87 82 68 82 50 82 25 58 24 50 34z',
      color,
    ),
    path('M68 28C80 32 82 41 82 50 82 68 72 87 62 87 74 68 76 46 68 28z', darken(color, 0.14)),
    line('M41 36C34 50 35 70 42 83M59 36C66 50 65 70 58 83', darken(color, 0.2), 3),
    path(
      'M34 35C36 27 44 28 46 26L45 12H55L54 26C56 28 64 27 66 35 58 32 54 36 50 38 46 36 42 32 34 35z',
      foliage,
    ),
  ].join('');

export const broccoli = [
  path('M40 56H60L58 84C58 90 42 90 42 84zM44 66 26 54 30 48 46 56zM56 66 74 54 70 48 54 56z', '#A9CE7D'),
  ...[
    [28, 44, 15],
    [72, 44, 15],
    [40, 30, 16],
    [60, 30, 16],
    [50, 46, 17],
  ].map(([x = 0, y = 0, radius = 0]) => circle(x, y, radius, '#4A8F43')),
  ...[
    [36, 26],
    [56, 25],
    [24, 41],
    [47, 42],
    [69, 41],
  ].map(([x = 0, y = 0]) => circle(x, y, 5.5, '#6DB25F')),
].join('');

export const carrot = (color: string) =>
  put(
    { x: 51, y: 52, turn: 40, scale: 0.92 },
    path(
      'M-3-26C-14-34-14-44-11-50-4-46-2-38-1-32-3-42 0-50 4-54 8-48 6-38 3-32 7-40 12-42 18-42 17-34 10-27 3-26z',
      foliage,
    ),
    path('M-15-20C-15-29 15-29 15-20 15 4 6 30 0 46-6 30-15 4-15-20z', color),
    path('M5-26.6C11-26 15-24 15-20 15 4 6 30 0 46 4 22 8-4 5-26.6z', darken(color, 0.13)),
    line('M-13-10H-4M-10 6H-3M11-2H6M-6 20H-2', darken(color, 0.22), 2.5),
  );

/** Cucumbers and zucchini, with a slice in front. */
export const squash = (skin: string, flesh: string, tip = '') =>
  [
    put(
      { x: 50, y: 42, turn: -32 },
      box(-40, -14, 80, 28, skin, 14),
      line('M-26-5H24M-30 4H30', lighten(skin, 0.25), 2.5),
      tip,
    ),
    circle(64, 68, 18, skin),
    circle(64, 68, 15, flesh),
    line('M64 60V62M57 65 58 66M71 65 70 66M59 74 60 73M69 74 68 73', darken(flesh, 0.2), 3),
  ].join('');

export const pods = (color: string) =>
  [-14, 0, 14]
    .map((shift, index) =>
      put(
        { x: 48 + shift * 0.7, y: 50 + shift, turn: -36 + index * 7, scale: 0.9 },
        line('M-34 4C-14-8 14-8 32 3', darken(color, index * 0.09), 10),
        line('M32 3 37 8', stalk, 3),
        line('M-18-3H-17M-3-6H-2M13-4H14', lighten(color, 0.35), 4),
      ),
    )
    .join('');

export const tuber = (skin: string, ...marks: string[]) =>
  [
    put({ x: 62, y: 38, turn: 20 }, ellipse(0, 0, 27, 20, darken(skin, 0.14))),
    put(
      { x: 44, y: 60, turn: -14 },
      ellipse(0, 0, 33, 24, skin),
      ellipse(-10, -11, 11, 4, lighten(skin, 0.35)),
      ...marks,
    ),
  ].join('');

export const eyes = line('M-16 4H-14M2 10H4M14-4H16M-2-3H0', '#A37C4B', 3);

export const sweetPotato = put(
  { x: 50, y: 50, turn: -34 },
  path('M-44 4C-32-10-20-22 2-22 24-22 32-8 42-2 32 12 20 24-4 23-26 22-34 10-44 4z', '#B5584A'),
  path('M20-17C31-11 35-5 42-2 32 12 24 20 10 22 2 8 8-10 20-17z', '#8F4038'),
  ellipse(13, 3, 10, 19.5, '#F39A4A'),
  line('M-26-4H-16M-20 8H-12', '#8F4038', 2.5),
);

export const leaves = (color: string) =>
  [-44, 44, 0]
    .map((turn) =>
      put(
        { x: 50, y: 80, turn, scale: turn ? 0.82 : 0.96 },
        path(
          'M0 0C-4-14-22-22-20-42-18-58-6-62 0-68 6-62 18-58 20-42 22-22 4-14 0 0z',
          turn ? darken(color, 0.14) : color,
        ),
        line('M0 0V-54M0-24-10-34M0-24 10-34M0-38-8-46M0-38 8-46', lighten(color, 0.35), 2.5),
      ),
    )
    .join('');

export const loaf = (crust: string, crumb: string) =>
  [
    path('M24 44C10 40 12 20 30 20H70C88 20 90 40 76 44V78C76 82 74 84 70 84H30C26 84 24 82 24 78z', crust),
    path('M30 40C20 38 20 26 32 26H68C80 26 80 38 70 40V74C70 77 69 78 66 78H34C31 78 30 77 30 74z', crumb),
    line('M40 38H42M56 34H58M48 50H50M60 56H62M38 62H40M52 68H54', darken(crumb, 0.25), 4),
  ].join('');

/** Grains and beans, heaped up in a bowl. */
export function heap(color: string, { size = 3, other = darken(color, 0.18) } = {}) {
  const dice = createDice(color + size);
  const strew = (grain: string) => {
    const grains = Array.from({ length: Math.round(60 / size) }, () => {
      const x = dice.between(-32, 32);
      const top = 52 - Math.sqrt(1 - (x / 36) ** 2) * 28;
      return `M${50 + x} ${dice.between(top + size, 54)}l${dice.between(-size, size)} ${dice.between(-size, size) / 2}`;
    });
    return line(grains.join(''), grain, size);
  };
  return [
    path('M14 55C18 34 34 22 50 22S82 34 86 55z', color),
    strew(other),
    strew(lighten(color, 0.45)),
    path('M10 53H90C90 72 78 86 62 86H38C22 86 10 72 10 53z', '#7FA9C9'),
    path('M70 53H90C90 72 78 86 62 86H54C66 80 71 68 70 53z', '#6892B3'),
  ].join('');
}

export const tubes = (color: string) =>
  [
    [44, 30, -24],
    [60, 50, 20],
    [40, 68, -14],
  ]
    .map(([x = 0, y = 0, turn = 0]) =>
      put(
        { x, y, turn },
        path('M-30-9H22L32 9H-20z', color),
        path('M-30-9C-24-9-16 5-20 9-27 7-33-4-30-9z', darken(color, 0.35)),
        line('M-14-3H20M-8 3H25', darken(color, 0.13), 2),
      ),
    )
    .join('');

export const discs = (color: string) =>
  [70, 54, 38]
    .map((y) =>
      [
        path(`M14 ${y}V${y + 8}C14 ${y + 25} 86 ${y + 25} 86 ${y + 8}V${y}z`, darken(color, 0.16)),
        ellipse(50, y, 36, 14, color),
        line(
          `M30 ${y - 2}H32M42 ${y + 5}H44M50 ${y - 6}H52M62 ${y + 3}H64M70 ${y - 3}H72`,
          darken(color, 0.18),
          4,
        ),
      ].join(''),
    )
    .join('');

/** Fish and meat. */
export const fillet = (color: string, stripes: string, skin = darken(color, 0.16)) =>
  put(
    { x: 50, y: 50, turn: -20 },
    path('M-40 6C-40-14-16-24 8-22 28-20 42-10 41 4 40 18 22 26-2 26-24 26-40 20-40 6z', skin),
    path('M-40 2C-40-16-16-26 8-24 28-22 42-12 41 0 40 13 22 20-2 20-24 20-40 16-40 2z', color),
    line('M-24-8C-16-2-16 6-22 12M-6-14C4-4 4 6-4 14M14-16C24-6 24 4 16 11', stripes, 3),
  );

export const eggs = [
  put(
    { x: 62, y: 46, turn: 14 },
    path('M0-28C12-28 21-8 21 6 21 20 12 28 0 28S-21 20-21 6C-21-8-12-28 0-28z', '#F4E3D0'),
  ),
  put(
    { x: 40, y: 56, turn: -10 },
    path('M0-30C13-30 23-9 23 6 23 21 13 30 0 30S-23 21-23 6C-23-9-13-30 0-30z', '#D9A074'),
    ellipse(-9, -6, 4, 8, '#EBC3A1'),
  ),
].join('');

export const block = (color: string) =>
  [
    path('M14 40 56 28 88 42 46 56z', lighten(color, 0.5)),
    path('M14 40 46 56V82L14 66z', color),
    path('M46 56 88 42V68L46 82z', darken(color, 0.12)),
  ].join('');

export const cup = (color: string) =>
  [
    path('M22 30H78L71 84C70 88 68 89 65 89H35C32 89 30 88 29 84z', white),
    path('M24.6 46H75.4L72 74H28z', color),
    path('M64 30H78L71 84C70 88 68 89 65 89H58z', 'rgba(15,18,25,.1)'),
    path('M18 27C18 23 20 22 24 22H76C80 22 82 23 82 27S80 32 76 32H24C20 32 18 31 18 27z', palette.line),
    path('M50 52C58 52 62 56 62 60S58 68 50 68 38 64 38 60 42 52 50 52z', white),
  ].join('');

/** A flat can. `mark` is drawn on its lid, and shows what is in it. */
export const can = (color: string, mark: string) =>
  [
    path('M12 42V68C12 92 88 92 88 68V42z', color),
    path('M66 42H88V68C88 77 78 83 66 85z', darken(color, 0.15)),
    ellipse(50, 42, 38, 20, palette.line),
    ellipse(50, 41, 32, 15.5, palette.mist),
    mark,
  ].join('');

export const fish =
  path('M28 41C36 32 54 32 62 39L72 33V49L62 43C54 50 36 50 28 41z', '#5E86A6') + circle(37, 40, 1.8, white);

export const nuts = (color: string) =>
  [
    [30, 42, -24],
    [69, 38, 22],
    [53, 68, 84],
  ]
    .map(([x = 0, y = 0, turn = 0]) =>
      put(
        { x, y, turn, scale: 0.92 },
        path('M0-24C8-14 15-4 15 7 15 17 8 22 0 22S-15 17-15 7C-15-4-8-14 0-24z', color),
        line('M0-14V14M-7-3V10M7-3V10', darken(color, 0.2), 2.5),
      ),
    )
    .join('');

export const bottle = (color: string) =>
  [
    path(
      'M42 22H58V36C58 42 70 44 70 54V84C70 88 68 90 64 90H36C32 90 30 88 30 84V54C30 44 42 42 42 36z',
      color,
    ),
    path('M54 22H58V36C58 42 70 44 70 54V84C70 88 68 90 64 90H58C64 70 62 54 54 40z', darken(color, 0.15)),
    box(40, 10, 20, 13, stalk, 3),
    box(30, 58, 40, 22, '#F6E9B8', 0),
    put({ x: 50, y: 69 }, ellipse(0, 0, 8, 5.5, foliage)),
  ].join('');
