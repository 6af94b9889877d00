import { expect, it } from 'vitest';
import { drawTown, TILE_SIDE, type Town } from './drawTown';

/** Lines have a width. One that is this close to a border is seen on both sides of it. */
const strip = TILE_SIDE / 8;

/** Everything that lies along one border of a tile, with its distance from that border. */
function alongBorder(town: Town, axis: 0 | 1, border: number) {
  return Object.entries(town).flatMap(([kind, lines]) =>
    lines
      .filter((line) => {
        const places = line.map((point) => point[axis]);
        return Math.min(...places) <= border + strip && Math.max(...places) >= border - strip;
      })
      .map((line) => {
        const moved = line.map(([x, y]) => (axis === 0 ? [x - border, y] : [x, y - border]));
        return `${kind} ${moved.join(' ')}`;
      }),
  );
}

it.each([
  { zoom: 14, column: 8669, row: 5682 },
  { zoom: 14, column: 8672, row: 5679 },
  { zoom: 12, column: 2167, row: 1420 },
  { zoom: 10, column: 541, row: 355 },
])('what lies on the border of tile $zoom/$column/$row is the same on its neighbours', (tile) => {
  const { zoom, column, row } = tile;
  const here = drawTown(zoom, column, row);
  const east = drawTown(zoom, column + 1, row);
  const south = drawTown(zoom, column, row + 1);

  const eastward = alongBorder(here, 0, TILE_SIDE);
  expect(eastward.length).toBeGreaterThan(5);
  expect(alongBorder(east, 0, 0).sort()).toEqual(eastward.sort());
  expect(alongBorder(south, 1, 0).sort()).toEqual(alongBorder(here, 1, TILE_SIDE).sort());
});
