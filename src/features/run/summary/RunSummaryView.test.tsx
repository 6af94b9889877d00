// @vitest-environment happy-dom
import { act, type PropsWithChildren } from 'react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { BottomModal, type BottomModalOptions } from '@/overlays/BottomModal';
import { fire } from '@/overlays/callbackOrActions';
import type { CurrentRunResult } from '@/records/run';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { RunSummaryView } from './RunSummaryView';

vi.mock('@/components', async () =>
  (await import('../../../../test/plainKit')).plainKit({
    Text: ({ children }: PropsWithChildren) => <p>{children}</p>,
    TDLTextArea: ({ onChangeText }: { onChangeText: (text: string) => void }) => (
      <button type="button" title="Write notes" onClick={() => onChangeText('Windy')} />
    ),
  }),
);
vi.mock('@/components/images', () => ({ Picture: () => null, ImageMapPlaceholder: '' }));
vi.mock('@/navigation/useBackHandler', () => ({ useBackHandler: () => {} }));
vi.mock('@/overlays/Toast', () => ({ Toast: () => null }));
vi.mock('react-native-reanimated', () => ({ useSharedValue: () => ({ value: 0 }) }));
vi.mock('../map/StillMap', () => ({ StillMap: () => 'The way' }));
vi.mock('../map/IndoorMapDisclaimer', () => ({ IndoorMapDisclaimer: () => 'Indoors' }));

let sheets: BottomModalOptions[] = [];
beforeEach(() => {
  sheets = [];
  vi.spyOn(BottomModal, 'open').mockImplementation((options) => {
    sheets.push(options as BottomModalOptions);
    return BottomModal.current();
  });
});
afterEach(() => void vi.restoreAllMocks());

const endDate = '2026-03-04T07:10:00.000Z';
const result: CurrentRunResult = {
  pathId: 'RUN_1',
  raw: { trackingTime: 1800, pace: 2.8, elevation_gain: 20, distance: 5000, calories: 350 },
  formated: { trackingTime: '30:00', pace: '6:00', elevation: '20 m', distance: '5 km', calories: '350' },
  timestamp: endDate,
  startDate: '2026-03-04T06:40:00.000Z',
  endDate,
  totalTime: 1800,
  activityType: 'planRun',
  attributes: { name: 'Easy run', device: 'app', mode: 'outdoor', week: 1, day: 3 },
  runType: 'run',
  savingType: 'workout',
};

async function open(
  run: Partial<CurrentRunResult> | undefined = result,
  left: Parameters<typeof startStore>[1] = {},
) {
  const store = startStore(function* () {}, { ...left, run: { ...left.run, currentRunResults: run } });
  return { ...store, ...(await drawScreen(store, <RunSummaryView />)) };
}

describe('saving', () => {
  it('sends what the runner has added before a restart, and the place in the plan', async () => {
    const { press: pressBefore, getState } = await open({ ...result, effort: 7 });
    await pressBefore('Write notes');
    const { press, dispatchedOf } = await open(getState().run.currentRunResults);
    await press('Save activity');
    expect(dispatchedOf(actions.run.saveActiveWorkout)).toMatchObject([
      { payload: { metadata: { effort: 7, notes: 'Windy', week: 1, day: 3 } } },
    ]);
  });

  it.each<[string, Parameters<typeof open>]>([
    ['while there is no run yet', [{ effort: 7 }]],
    ['before it was said how it felt', [result]],
    [
      'while it is being saved',
      [{ ...result, effort: 7 }, { ui: { onSync: { workoutSave: { loading: true } } } }],
    ],
    [
      'while its climb is being measured',
      [
        { ...result, effort: 7 },
        {
          run: {
            processedRuns: {
              RUN_1: { id: 'RUN_1', sections: [], isProcessedPath: true, isProcessingElevation: true },
            },
          },
        },
      ],
    ],
  ])('does nothing %s', async (_, state) => {
    const { press, dispatchedOf } = await open(...state);
    await press('Save activity');
    expect(dispatchedOf(actions.run.saveActiveWorkout)).toEqual([]);
  });
});

it('asks how the run felt as soon as there is one, and only once', async () => {
  const { dispatch } = await open({});
  expect(sheets).toEqual([]);
  await act(async () => dispatch(actions.run.setCurrentRunResults(result)));
  await act(async () => dispatch(actions.run.updateRunRawData({ distance: 6000 }, 'metric')));
  expect(sheets).toMatchObject([{ specialContentProps: { savingType: 'workout' } }]);
});

describe('deleting', () => {
  it.each(['Back', 'Delete activity'])('needs a second press after "%s"', async (label) => {
    const { press, dispatchedOf } = await open();
    await press(label);
    expect(dispatchedOf(actions.run.leavePostRun)).toEqual([]);
    fire(sheets.at(-1)?.secondaryButtonCallbackOrActions);
    expect(dispatchedOf(actions.run.leavePostRun)).toHaveLength(1);
  });

  it('is not offered while the run is on its way to the server', async () => {
    const { press } = await open(result, { ui: { onSync: { workoutSave: { loading: true } } } });
    await press('Back');
    await press('Delete activity');
    expect(sheets).toHaveLength(1);
  });
});

const point = {
  latitude: 48.2,
  longitude: 10.5,
  speed: 3,
  day_time: endDate,
  elevation: 500,
  speedColor: '#11ab51',
};
const withPath = (processedPoints: object[][], isProcessedPath = true) => ({
  run: { processedRuns: { RUN_1: { id: 'RUN_1', sections: [], isProcessedPath, processedPoints } } },
});
const indoors = { ...result, attributes: { ...result.attributes, mode: 'treadmill' } } as const;

it.each<[string, Parameters<typeof open>, string]>([
  ['with a path', [result, withPath([[], [point]])], 'The way'],
  ['without any point', [result, withPath([[]])], 'No data'],
  ['whose path isn’t ready', [result, withPath([], false)], ''],
  ['on a treadmill', [indoors, withPath([[point]])], 'Indoors'],
])('shows the way, a notice or nothing for a run %s', async (_, state, shown) => {
  const { page, find } = await open(...state);
  expect(page.textContent).toMatch(new RegExp(`^${shown}Easy run`));
  expect(Boolean(find('Add data'))).toBe(shown === 'Indoors');
});

it('counts whole miles to the end of a marathon', async () => {
  const mile = { distance: 1609, speedMS: 3, duration: 536 };
  const splits = [...Array.from({ length: 26 }, () => mile), { ...mile, distance: 361 }];
  const marathon = { ...result, raw: { ...result.raw, splits } };
  const { page } = await open(marathon, { user: { settings: { unit: 'imperial' } } });
  const rows = Array.from(page.querySelectorAll('p'), ({ textContent }) => textContent);
  expect(rows.slice(rows.indexOf('Mi'))).toEqual(expect.arrayContaining(['1', '24', '25', '26', '26.22']));
});
