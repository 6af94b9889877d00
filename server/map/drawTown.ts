/** The whole world is one town of 2^18 by 2^18 blocks. Where most people run, a block is a hundred metres wide. */
const worldZoom = 18;
/** Tiles of this zoom show everything. When people zoom in further, the map enlarges them. */
export const FULL_ZOOM = 14;
/** The side of a tile in its own units. */
export const TILE_SIDE = 4096;
/** A tile also holds what lies this far outside of it, because lines have a width. */
const margin = 640;
/** The streets are a chessboard that is bent a little. No corner is moved by more than this many blocks. */
const largestBend = 4;
const riverDistance = 36;

type Point = readonly [x: number, y: number];
type Kind = 'avenue' | 'road' | 'street' | 'footpath' | 'river' | 'park' | 'house';
export type Town = Record<Kind, Point[][]>;

/**
 * Everything on a tile. Where a corner lies depends on its own two numbers alone, so neighbouring tiles put it in the
 * same place.
 */
export function drawTown(zoom: number, column: number, row: number): Town {
  const blocks = 2 ** (worldZoom - zoom);
  // Seen from afar, only every second block is drawn, or every fourth.
  const step = Math.max(1, 2 ** (FULL_ZOOM - 2 - zoom));
  const reach = Math.ceil((largestBend + (margin / TILE_SIDE) * blocks) / step + 1) * step;
  const [left, right] = [column * blocks - reach, (column + 1) * blocks + reach];
  const [top, bottom] = [row * blocks - reach, (row + 1) * blocks + reach];
  const town: Town = { avenue: [], road: [], street: [], footpath: [], river: [], park: [], house: [] };

  const add = (kind: Kind, ...points: Point[]) => {
    const toUnits = (place: number, start: number) => Math.round((place / blocks - start) * TILE_SIDE);
    const line = points.map(([x, y]) => [toUnits(x, column), toUnits(y, row)] as const);
    if (isInTile(line)) town[kind].push(line);
  };

  for (let y = top; y < bottom; y += step) {
    for (let x = left; x < right; x += step) {
      const [here, east, south] = [cornerAt(x, y), cornerAt(x + step, y), cornerAt(x, y + step)];
      const block: Block = [here, east, cornerAt(x + step, y + step), south];
      const isGreen = isPark(x, y);
      if (isGreen) add('park', ...block, here);
      else if (zoom === FULL_ZOOM && !isWet(x, y) && !isWet(x + 1, y + 1)) {
        for (const house of placeHouses(block)) add('house', ...house);
      }

      const across = chooseStreet(y, x, isGreen && isPark(x, y - step));
      const hasBridge = across === 'avenue' || across === 'road';
      if (across && (hasBridge || !(isWet(x, y) || isWet(x + step, y)))) add(across, here, east);
      const along = chooseStreet(x, y, isGreen && isPark(x - step, y));
      if (along && !isWet(x, y) && !isWet(x, y + step)) add(along, here, south);
    }
    const last = Math.ceil(right / riverDistance) + 1;
    for (let river = Math.floor(left / riverDistance) - 1; river <= last; river++) {
      add('river', riverAt(river, y), riverAt(river, y + step));
    }
  }
  return town;
}

function isInTile(line: readonly Point[]) {
  return ([0, 1] as const).every((axis) => {
    const places = line.map((point) => point[axis]);
    return Math.max(...places) >= -margin && Math.min(...places) <= TILE_SIDE + margin;
  });
}

/** The kind of street on this line of the chessboard, at the given place along it. */
function chooseStreet(line: number, place: number, isInPark: boolean): Kind | undefined {
  if (line % 32 === 0) return 'avenue';
  if (line % 8 === 0) return 'road';
  const chance = throwDice(line, place);
  if (isInPark) return chance < 0.6 ? 'footpath' : undefined;
  return chance < 0.86 ? 'street' : undefined;
}

const cornerAt = (x: number, y: number) => bend(x + 0.4 * throwDice(x, y), y + 0.4 * throwDice(y, x));

/** Moves a point a little, so that the streets are winding, as in an old town. */
const bend = (x: number, y: number): Point => [
  x + 3 * Math.sin(y / 13 + Math.sin(x / 29)),
  y + 3 * Math.sin(x / 17 + Math.sin(y / 23)),
];

const windRiver = (y: number) => 9 * Math.sin(y / 21) + 3 * Math.sin(y / 8);
const riverAt = (river: number, y: number) => bend(river * riverDistance + windRiver(y), y);

function isWet(x: number, y: number) {
  const rivers = (x - windRiver(y)) / riverDistance;
  return Math.abs(rivers - Math.round(rivers)) * riverDistance < 1.2;
}

const isPark = (x: number, y: number) =>
  Math.sin(x / 5 + 2 * Math.sin(y / 9)) * Math.sin(y / 6 + 2 * Math.sin(x / 11)) > 0.58;

type Block = readonly [northWest: Point, northEast: Point, southEast: Point, southWest: Point];

/** Six houses in two rows, with gardens of different sizes. */
function placeHouses([northWest, northEast, southEast, southWest]: Block) {
  const pointAt = (x: number, y: number) =>
    between(between(northWest, northEast, x), between(southWest, southEast, x), y);
  return [0.16, 0.41, 0.66].flatMap((west) =>
    [0.16, 0.56].map((north) => {
      const south = north + 0.14 + 0.14 * throwDice(northWest[0] + west, northWest[1] + north);
      const corners = [pointAt(west, north), pointAt(west + 0.2, north), pointAt(west + 0.2, south)];
      return [...corners, pointAt(west, south), pointAt(west, north)];
    }),
  );
}

const between = ([fromX, fromY]: Point, [toX, toY]: Point, share: number): Point => [
  fromX + (toX - fromX) * share,
  fromY + (toY - fromY) * share,
];

/** From 0 to 1, always the same for the same two numbers. */
function throwDice(first: number, second: number) {
  const roll = Math.sin(first * 12.9898 + second * 78.233) * 43758.5453;
  return roll - Math.floor(roll);
}
