import { describe, expect, it } from 'vitest';
import { recordTrack } from '../../../test/recordedTrack';
import { colorPath } from './colorPath';

describe('a drawn path', () => {
  const track = recordTrack(new Date());

  it('keeps its ends and its bends, and shows the speed', () => {
    const points = colorPath(track);
    expect(points.length).toBeLessThan(track.length / 3);
    expect([points[0], points.at(-1)]).toMatchObject([track[0], track.at(-1)]);
    expect(new Set(points.map(({ speedColor }) => speedColor)).size).toBeGreaterThan(2);
  });

  it('shows the speed even if the phone has reported none', () => {
    const silent = track.map((point) => ({ ...point, speed: 0 }));
    expect(new Set(colorPath(silent).map(({ speedColor }) => speedColor)).size).toBeGreaterThan(2);
  });

  it.each([
    ['at its beginning', 0, 3],
    ['on the way', 30, 8],
    ['at its end', 57, 9],
  ])('leaves out places where the phone was not, %s', (_when, from, length) => {
    const isAway = (index: number) => from <= index && index < from + length;
    const path = track.map((point, index) => (isAway(index) ? { ...point, latitude: 51 } : point));
    const way = colorPath(path);
    expect(way.filter(({ latitude }) => latitude === 51)).toEqual([]);
    expect([way[0], way.at(-1)]).toMatchObject([
      path.find((_, index) => !isAway(index)),
      path.findLast((_, index) => !isAway(index)),
    ]);
  });

  it('has one colour for an even run', () => {
    const even = track.map((point, index) => ({ ...point, speed: 3 + (index % 3) / 20 }));
    expect(new Set(colorPath(even).map(({ speedColor }) => speedColor))).toEqual(new Set(['#FFB858']));
  });

  it('leaves out inaccurate points, but not those whose accuracy is unknown', () => {
    const [start, middle, end] = track;
    const accuracies = [5, 300, undefined];
    const path = [start, middle, end].flatMap((point, index) =>
      point ? { ...point, accuracy: accuracies[index] } : [],
    );
    expect(colorPath(path).map(({ latitude }) => latitude)).toEqual([start?.latitude, end?.latitude]);
  });
});
