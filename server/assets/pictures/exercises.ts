import { palette } from '@/components/images/parts/palette';
import { createCamera } from '../movements/createCamera';
import { drawPerson } from '../movements/drawMovement';
import type { Movement } from '../movements/Movement';
import { movements } from '../movements/movements';
import { strides } from '../movements/strides';
import { drawShapes, drawStill } from './drawStill';
import { autumn, city, day, evening, forest, lake, morning, park, slope, stairs, track } from './places';
import { ellipse, faded, line, put } from './svg';

type Stride = keyof typeof strides;

interface Spot extends Pick<Movement, 'prop'> {
  x?: number;
  /** The y at which the lower foot would stand. */
  ground?: number;
  turn?: number;
  scale?: number;
}

const usualGround = 540;

function person(stride: Stride, { x = 490, ground = usualGround, turn = 20, scale = 2.6, prop }: Spot = {}) {
  const camera = createCamera({ turn, scale, middle: [0, 0, 0], spot: [x, ground] });
  const movement = { turn, prop, moments: [{ ...strides[stride], move: 1 }] } as const;
  return drawShapes(drawPerson(movement, 0, camera).body);
}

const onPath = (stride: Stride, x?: number) =>
  faded(0.13, ellipse(x ?? 490, usualGround, 110, 12, palette.ink)) + person(stride, { x });

const fast = line('M270 160H360M250 230H340M270 300H360', palette.sun, 18);
const faster = line('M252 196 278 230 252 264M302 166 351 230 302 294', palette.sun, 18);
const uphill = { ground: 510, turn: 10 };

/** What people do on foot has no clips. */
const outdoors: Readonly<Partial<Record<string, () => string>>> = {
  sp_rest: () => park(day) + person('drink', { x: 460, ground: 820, turn: 25, scale: 4.4, prop: 'bottle' }),
  sp_walking: () => lake(evening) + onPath('stroll'),
  sp_slow_walking: () => lake(morning) + onPath('stroll'),
  sp_moderate_walking: () => park(morning) + onPath('walk'),
  sp_fast_walking: () => city(day) + onPath('briskWalk'),
  very_fast_walking: () => park(day) + fast + onPath('briskWalk'),
  walk_run_no_rest: () => park(autumn) + onPath('briskWalk', 370) + onPath('jog', 620),
  sp_slow_run: () => lake(day) + onPath('jog'),
  sp_moderate_run: () => forest(day) + onPath('run'),
  sp_fast_run: () => track(morning) + fast + onPath('run'),
  sp_accelerating_run: () => track(day) + faster + onPath('run'),
  sprints: () => track(evening) + fast + onPath('sprint'),
  climb_stairs: () => stairs(morning) + person('climb', { ground: 500, turn: 10 }),
  uphill: () => slope(day) + person('climb', uphill),
  sp_uphill_run: () => slope(evening) + person('climb', uphill),
};

export function drawExercise(name: string) {
  const scene = Object.hasOwn(outdoors, name) ? outdoors[name] : undefined;
  // Closer than the pictures of workouts, because lists show these small.
  if (scene) return put({ x: -90, y: -36, scale: 1.2 }, scene());
  return isMovement(name) ? drawStill(name, movements[name]) : undefined;
}

const isMovement = (name: string): name is keyof typeof movements => Object.hasOwn(movements, name);
