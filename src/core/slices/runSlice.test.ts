import { configureStore } from '@reduxjs/toolkit';
import { beforeEach, describe, expect, it } from 'vitest';
import { actions } from '@/core/actions';
import { reducers } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import type { CurrentRunResult, ProcessedPoint, RunningSection } from '@/records/run';

const createStore = () => configureStore({ reducer: reducers });
let store: ReturnType<typeof createStore>;
beforeEach(() => {
  store = createStore();
});
const select = <Result>(selector: (state: ReturnType<typeof store.getState>) => Result) =>
  selector(store.getState());

const result: CurrentRunResult = {
  pathId: 'RUN_1',
  raw: { trackingTime: 1800, distance: 5000, pace: 5000 / 1800, elevation_gain: 40, calories: 357 },
  formated: { trackingTime: '30:00', distance: '5 km', pace: '6:00', elevation: '40 m', calories: '357' },
  timestamp: '2024-05-01T10:30:00.000Z',
  startDate: '2024-05-01T10:00:00.000Z',
  endDate: '2024-05-01T10:30:00.000Z',
  totalTime: 1800,
  activityType: 'freeRun',
  attributes: { name: 'Free Run', device: 'app', mode: 'outdoor' },
  runType: 'run',
  savingType: 'workout',
};
const section: RunningSection = {
  pace: '2.5',
  elevation_gain: 40,
  distance: 5000,
  total_time: 1800,
  calories: 357,
};

it('replaces measured figures with typed-in ones, and shows them in the runner’s units', () => {
  store.dispatch(actions.run.updateRunRawData({ distance: 8000 }, 'metric'));
  expect(select(selectors.run.getCurrentRunResult)).toBeUndefined();

  store.dispatch(actions.run.setCurrentRunResults(result));
  store.dispatch(actions.run.updateRunRawData({ distance: 8046.72, totalTime: 2400 }, 'imperial'));
  expect(select(selectors.run.getCurrentRunResult)).toEqual({
    ...result,
    totalTime: 2400,
    raw: { ...result.raw, distance: 8046.72 },
    formated: { trackingTime: '30:00', distance: '5 mi', pace: '9:39', elevation: '131 ft', calories: '357' },
  });
});

describe('the elevations of a finished run', () => {
  const { recalculatedElevation } = actions.run;
  const isReady = () => select(selectors.run.isElevationReady);
  const isWaiting = () => select(selectors.run.needsElevationProcessing);

  it.each([
    [
      'those of the service',
      recalculatedElevation(62, [{ ...section, elevation_gain: 62 }], [section], 'metric'),
      62,
      '62 m',
    ],
    ['those of the phone after a failure', recalculatedElevation(), 40, '40 m'],
    ['those of the phone if the service finds no climb', recalculatedElevation(0), 40, '40 m'],
  ])('are %s', (_how, recalculated, gain, shown) => {
    store.dispatch(actions.run.setCurrentRunResults(result));
    expect([isReady(), isWaiting()]).toEqual([true, false]);
    store.dispatch(actions.run.processPath('RUN_1', [section], []));
    expect([isReady(), isWaiting()]).toEqual([true, true]);
    store.dispatch(actions.run.updateProcessedRun('RUN_1', { isProcessingElevation: true }));
    expect([isReady(), isWaiting()]).toEqual([false, false]);

    store.dispatch(recalculated);
    expect([isReady(), isWaiting()]).toEqual([true, false]);
    expect(select(selectors.run.getCurrentRunResult)).toMatchObject({
      raw: { elevation_gain: gain, distance: 5000 },
      formated: { elevation: shown, distance: '5 km' },
    });
    expect(select(selectors.run.getProcessedRun('RUN_1'))?.sections).toEqual([
      { ...section, elevation_gain: gain },
    ]);
  });
});

it('processes a path once, and gives it to the map only when it is ready', () => {
  const { processPath, updateProcessedRun } = actions.run;
  const point: ProcessedPoint = {
    latitude: 52.5,
    longitude: 13.4,
    speed: 3,
    day_time: result.startDate,
    elevation: 34,
    speedColor: '#ff0000',
  };
  store.dispatch(updateProcessedRun('RUN_1', { isProcessedPath: true }));
  expect(select(selectors.run.getProcessedRuns)).toEqual({});

  store.dispatch(processPath('RUN_1', [section], []));
  expect(select(selectors.run.getValidProcessedRun('RUN_1'))).toBeUndefined();
  store.dispatch(updateProcessedRun('RUN_1', { processedPoints: [[point, point, point]] }));
  store.dispatch(updateProcessedRun('RUN_1', { isProcessedPath: true, processedPoints: [[point]] }));
  store.dispatch(processPath('RUN_1', [], []));
  expect(select(selectors.run.getValidProcessedRun('RUN_1'))).toMatchObject({
    sections: [section],
    processedPoints: [[point]],
  });
});

it('forgets the last run when the next one is prepared, but not that it is still being cleared away', () => {
  store.dispatch(actions.run.setCurrentRunResults(result));
  store.dispatch(actions.run.processPath('RUN_1', [section], []));
  store.dispatch(actions.run.setIsRunClearing(true));
  store.dispatch(actions.run.prepareForARun());
  expect(select(({ run }) => run)).toEqual({
    processedRuns: {},
    pastRuns: {},
    isRunClearing: true,
    suspendInterruptions: true,
  });
  store.dispatch(actions.run.leavePostRun());
  expect(select(selectors.run.getSuspendInterruptions)).toBe(false);
});

describe('a free run', () => {
  const kilometres = [
    { distance: 1000, duration: 360, speedMS: 1000 / 360 },
    { distance: 1000, duration: 370, speedMS: 1000 / 370 },
  ];
  it.each([
    ['the unfinished kilometre', kilometres, 2400, { distance: 400, duration: 170, speedMS: 400 / 170 }],
    ['no last steps after a finished one', kilometres, 2019, undefined],
    ['the last steps if there is nothing else', [], 19, { distance: 19, duration: 900, speedMS: 19 / 900 }],
  ])('has among its splits %s, and no splits on a treadmill', (_, splits, distance, last) => {
    for (const split of splits) store.dispatch(actions.freeRun.addSplit(split));
    store.dispatch(actions.freeRun.setTime(900));
    store.dispatch(actions.location.startTracking());
    store.dispatch(actions.location.updateTrackableRun({ distance }));
    store.dispatch(actions.location.createTrackable({ id: 'freeRun', coachable: false, startDistance: 0 }));
    expect(select(selectors.freeRun.collectSplits)).toEqual(last ? [...splits, last] : splits);
    store.dispatch(actions.user.updateUserSettings({ useTreadmill: true }));
    expect(select(selectors.freeRun.collectSplits)).toBeNull();
  });

  it('needs recovery when it was started and not stopped', () => {
    store.dispatch(actions.location.createTrackable({ id: 'freeRun', coachable: false }));
    expect(select(selectors.freeRun.needsRecovery)).toBe(false);
    store.dispatch(actions.freeRun.setStarted(true));
    expect(select(selectors.freeRun.needsRecovery)).toBe(true);
    store.dispatch(actions.location.createTrackable({ id: 'distance:400 id:1-0', coachable: true }));
    expect(select(selectors.freeRun.needsRecovery)).toBe(false);
  });
});
