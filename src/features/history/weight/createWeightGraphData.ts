import { differenceInCalendarDays } from 'date-fns';
import { placeholderWeightPoints, WeightGraphTypes } from '@/constants/weight';
import type { WeightEntry } from '@/records/user';
import { parseTarvoDate, type WeekStart } from '@/utils/dates';
import { max0 } from '@/utils/numbers';
import { filterEntriesByType, getGraphStartEnd, getWeightDay } from './weightPeriods';
import { getGraphLabels } from './weightTexts';

/** Kilograms at a place of the chart: 0 is its left edge, and the labels stand at 1, 2 and so on. */
export interface WeightPoint {
  x: number;
  y: number;
}

export interface WeightGraphData {
  xDomain: readonly string[];
  /** The marks of the weight, in kilograms. */
  yDomain: readonly number[];
  points: readonly WeightPoint[];
  /** Slightly below the points. */
  shadowPoints: readonly WeightPoint[];
  /** From the left edge to the first point. */
  trace: readonly WeightPoint[];
}

const placeholder: WeightGraphData = {
  xDomain: ['0', '1', '2', '3', '4', '5', '6'],
  yDomain: [0, 1, 2, 3],
  points: placeholderWeightPoints,
  shadowPoints: [],
  trace: [],
};

/** What the chart shows of a log whose newest weight comes first. */
export function createWeightGraphData(
  log: readonly WeightEntry[],
  type: WeightGraphTypes,
  weekStart: WeekStart,
): WeightGraphData {
  if (log.length === 0) return placeholder;
  const { start } = getGraphStartEnd(type, weekStart);
  const entries = filterEntriesByType(log, type, weekStart);
  const points = aggregateGraphData(entries, type, start);
  const trace = getGraphTrace(log, points, findFirstDay(entries));
  return {
    xDomain: getGraphLabels(type, start),
    yDomain: chooseMarks([...points, ...trace].map(({ y }) => y)),
    points,
    shadowPoints: points.map(({ x, y }) => ({ x, y: y - 0.1 })),
    trace,
  };
}

/** A week has a point for each weight, a month the mean of each seven days, a year that of each month. */
function aggregateGraphData(
  entries: readonly WeightEntry[],
  type: WeightGraphTypes,
  start: Date,
): WeightPoint[] {
  if (type === WeightGraphTypes.ALL) return [];
  const points = entries.map((entry) => ({ x: findPlace(getWeightDay(entry), type, start), y: entry.value }));
  if (type === WeightGraphTypes.WEEK) return points;
  const places = new Map<number, number[]>();
  for (const { x, y } of points) places.set(x, [...(places.get(x) ?? []), y]);
  return [...places]
    .map(([x, weights]) => ({ x, y: weights.reduce((sum, weight) => sum + weight, 0) / weights.length }))
    .sort((a, b) => a.x - b.x);
}

function findPlace(day: string, type: WeightGraphTypes, start: Date) {
  if (type === WeightGraphTypes.YEAR) return Number(day.slice(5, 7));
  const daysBefore = differenceInCalendarDays(parseTarvoDate(day), start);
  return 1 + (type === WeightGraphTypes.WEEK ? daysBefore : Math.floor(daysBefore / 7));
}

/** Shows where the weight stood before the period began. Without an earlier one the line is flat. */
function getGraphTrace(
  log: readonly WeightEntry[],
  points: readonly WeightPoint[],
  firstDay: string,
): WeightPoint[] {
  const first = points.reduce<WeightPoint | undefined>(
    (leftmost, point) => (leftmost && leftmost.x <= point.x ? leftmost : point),
    undefined,
  );
  if (!first) return [];
  const before = log.find((entry) => getWeightDay(entry) < firstDay);
  return [{ x: 0, y: before?.value ?? first.y }, first];
}

const findFirstDay = (entries: readonly WeightEntry[]) => entries.map(getWeightDay).sort()[0] ?? '';

/** Multiples of five around the weights, nine at the most. */
function chooseMarks(weights: readonly number[]) {
  const [bottom, top] = weights.length > 0 ? [Math.min(...weights), Math.max(...weights)] : [0, 0];
  const low = max0(Math.floor(bottom / 5) * 5 - 5);
  const high = Math.floor(top / 5) * 5 + 10;
  const step = 5 * Math.ceil((high - low) / 35);
  return Array.from({ length: Math.floor((high - low) / step) + 2 }, (_, index) => low + index * step);
}
