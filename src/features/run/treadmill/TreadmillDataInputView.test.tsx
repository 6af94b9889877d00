// @vitest-environment happy-dom
import { act } from 'react';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { TreadmillDataInputView } from './TreadmillDataInputView';

interface Field {
  testID: string;
  value: string;
  disclaimer: string;
  onChangeText: (text: string) => void;
  onBlur: () => void;
}

const { phone, goBack, updateHistoryData } = vi.hoisted(() => ({
  phone: { params: {}, fields: {} as Record<string, Field> },
  goBack: vi.fn(),
  updateHistoryData: vi.fn(),
}));

vi.mock('@/components', async () =>
  (await import('../../../../test/plainKit')).plainKit({
    TDLTextInput(field: Field) {
      phone.fields[field.testID.replace('input_', '')] = field;
      return field.disclaimer;
    },
    TextSelectInput: ({ disclaimer, disclaimerType }: { disclaimer: string; disclaimerType?: string }) =>
      disclaimerType === 'ERROR' && disclaimer,
  }),
);
vi.mock('@/components/inputs/TDLInputContainer', () => ({ Note: ({ text }: { text: string }) => text }));
vi.mock('./useHistoryDataUpdate', () => ({ useHistoryDataUpdate: () => ({ updateHistoryData }) }));
vi.mock('@/navigation/navigationService', () => ({ goBack }));
vi.mock('@/navigation/useBackHandler', () => ({ useBackHandler: () => {} }));
vi.mock('@/navigation/useParams', () => ({ useParams: () => phone.params }));
vi.mock('react-native-reanimated', () => ({ useSharedValue: () => ({ value: 0 }) }));
beforeEach(() => void vi.clearAllMocks());

/** What a treadmill run holds before its runner has added anything. */
const finished = {
  totalTime: 1800,
  raw: { trackingTime: 1800, distance: 0, pace: 0, elevation_gain: 0, calories: 0 },
};

async function open(params: object, left: Parameters<typeof startStore>[1] = {}) {
  phone.params = params;
  const store = startStore(function* () {}, left);
  const { page, press } = await drawScreen(store, <TreadmillDataInputView />);
  return {
    ...store,
    page,
    press,
    type: (field: string, text: string) => act(async () => phone.fields[field]?.onChangeText(text)),
    leave: (field: string) => act(async () => phone.fields[field]?.onBlur()),
    read: (field: string) => phone.fields[field]?.value,
  };
}

const correcting = () => open({ savingType: 'workout' }, { run: { currentRunResults: finished } });

describe('the figures of a run', () => {
  it('are saved as they were typed in, with the pace that follows from them', async () => {
    const { type, read, press } = await correcting();
    expect(read('totalTime_1')).toBe('30');
    await type('distance_0', '5,x5');
    expect(read('pace_0')).toBe('5.27');
    await type('calories_0', '350');
    await press('Save');
    const pace = expect.closeTo(1000 / 327, 9);
    const figures = { totalTime: 1800, distance: 5500, pace, calories: 350, elevation_gain: 0 };
    expect(updateHistoryData).toHaveBeenCalledExactlyOnceWith(figures, undefined);
  });

  it('are those of the past run that was opened', async () => {
    const historyData = {
      distance: 3000,
      elevation_gain: 5,
      pace: 2.5,
      totalTime: 1200,
      calories: 200,
      id: 7,
    };
    const { type, press } = await open({ savingType: 'workout', historyData });
    await type('distance_0', '4');
    await press('Save');
    expect(updateHistoryData.mock.lastCall).toMatchObject([{ distance: 4000, totalTime: 1200 }, historyData]);
  });

  it('stay exact where nothing was typed, though their fields show rounded ones', async () => {
    const historyData = {
      distance: 5000,
      elevation_gain: 12.5,
      pace: 2.7,
      totalTime: 1850.4,
      calories: 200,
      id: 7,
    };
    const { type, press, read } = await open(
      { savingType: 'workout', historyData },
      { user: { settings: { unit: 'imperial' } } },
    );
    expect(read('distance_0')).toBe('3.11');
    await type('calories_0', '350');
    await press('Save');
    const { id: _, ...figures } = historyData;
    expect(updateHistoryData.mock.lastCall?.[0]).toEqual({ ...figures, calories: 350 });
    await type('distance_0', '3.2');
    await press('Save');
    expect(updateHistoryData.mock.lastCall?.[0]).toMatchObject({
      distance: expect.closeTo(5149.9, 1),
      totalTime: 1850.4,
      pace: expect.closeTo(1609.344 / 578, 3),
    });
  });

  it('keep a pace typed by hand until time or distance change', async () => {
    const { type, leave, read } = await correcting();
    await type('distance_0', '5');
    await type('pace_0', '6.10');
    await leave('totalTime_0');
    expect(read('pace_0')).toBe('6.10');
    await type('totalTime_2', '30');
    expect(read('pace_0')).toBe('6.06');
  });
});

it.each<[string, [string, string][], string]>([
  ['no time', [['totalTime_1', '0']], 'This field is mandatory.'],
  ['a sprinter’s marathon', [['distance_0', '42.2']], 'Nobody runs that fast.'],
  ['the pace of a car', [['pace_0', '0.40']], 'Nobody runs that fast.'],
])('%s is refused, and the reason is shown', async (_, texts, reason) => {
  const { type, press, page } = await correcting();
  for (const [field, text] of texts) await type(field, text);
  await press('Save');
  expect(page.textContent).toContain(reason);
  expect(updateHistoryData).not.toHaveBeenCalled();
});

it('a figure that had to be changed is shown before it is saved', async () => {
  const { type, press, page, read } = await correcting();
  await type('totalTime_1', '75');
  await press('Save');
  expect(page.textContent).toContain('That was too much. Please check.');
  expect(read('totalTime_1')).toBe('59');
  expect(updateHistoryData).not.toHaveBeenCalled();
  await press('Save');
  expect(updateHistoryData.mock.lastCall?.[0]).toMatchObject({ totalTime: 59 * 60 });
});

describe('a run that is typed in', () => {
  it('can only be saved with an effort', async () => {
    const { dispatch, dispatchedOf, type, press, page } = await open({ savingType: 'manual' });
    await type('totalTime_1', '30');
    await type('distance_0', '5');
    await press('Save');
    expect(page.textContent).toContain('This field is mandatory.');
    expect(dispatchedOf(actions.run.saveManualFreeRun)).toEqual([]);

    await act(async () => dispatch(actions.run.updateCurrentRunResults({ effort: 6, savingType: 'manual' })));
    expect(page.textContent).not.toContain('This field is mandatory.');
    await press('Save');
    expect(dispatchedOf(actions.run.saveManualFreeRun)).toMatchObject([
      { payload: { time: 1800, raw: { distance: 5000, trackingTime: 1800 }, metadata: { effort: 6 } } },
    ]);
  });

  it.each([
    ['is dropped on the way back', false],
    ['stays while it is on its way to the server', true],
  ])('%s', async (_, loading) => {
    const { press, getState } = await open(
      { savingType: 'manual' },
      { run: { currentRunResults: { effort: 6 } }, ui: { onSync: { workoutSave: { loading } } } },
    );
    await press('Back');
    expect(getState().run.currentRunResults).toEqual(loading ? { effort: 6 } : undefined);
    expect(goBack).toHaveBeenCalledTimes(loading ? 0 : 1);
  });
});

it('going back keeps a finished run that only needed its figures', async () => {
  const { press, getState } = await correcting();
  await press('Back');
  expect(getState().run.currentRunResults).toEqual(finished);
});
