// @vitest-environment happy-dom
import { act } from 'react';
import { takeEvery } from 'typed-redux-saga';
import { expect, it, vi } from 'vitest';
import { languages } from '@/constants/languages';
import { actions } from '@/core/actions';
import { BottomModal, setSheetHost } from '@/overlays/BottomModal';
import { createSheetService } from '@/overlays/createSheetService';
import type { PlanWeek } from '@/records/plan';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { moveToToday } from '../moveToToday';
import { ReschedulePicker } from './ReschedulePicker';

vi.mock('@/components', async () => (await import('../../../../test/plainKit')).plainKit());
vi.mock('./ReschedulePickerItem', () => ({ ReschedulePickerItem: () => null }));

const { refreshDay, setSelectedWeek } = actions.workoutsPlan;

const createWeek = (week: number): PlanWeek =>
  [1, 2, 3, 4, 5, 6, 7].map((day) => ({
    week,
    day,
    key: 'easy_run',
    type: 'workout',
    status: 'pending',
    activityType: 'planRun',
    workouts: {},
  }));

/** The plan begins on Monday, the 2nd, and the next one on the 16th. */
const createPlans = () => ({
  workouts: [createWeek(1), createWeek(2)],
  planId: 1,
  currentLevel: 1,
  fetchDate: '2026-03-02',
  futurePlan: [createWeek(3), createWeek(4)],
  futurePlanId: 2,
  futurePlanFacts: { level: 1, startDay: '2026-03-16', language: languages.en.id },
});

it.each([
  ['next', 1, '2026-03-03', '2026-03-04', false],
  ['this', 0, '2026-03-03', '2026-03-04', true],
  ['next', 1, '2026-03-08', '2026-03-09', true],
  ['this', 0, '2026-03-08', '2026-03-09', false],
  // The next plan becomes the current one, and its weeks get other places.
  ['next', 2, '2026-03-15', '2026-03-16', true],
  ['this', 0, '2026-03-03', '2026-03-17', false],
  // There is no plan after that one yet.
  ['this', 1, '2026-03-29', '2026-03-30', false],
])(
  'days for %s week (%i), chosen on %s, can still be sent on %s: %s',
  async (_, week, chosen, sent, isOpen) => {
    vi.useFakeTimers({ now: new Date(`${chosen}T20:00`), toFake: ['Date'] });
    setSheetHost(createSheetService({ draw: () => {}, slideOut: () => false, savePicker: () => {} }).host);
    const store = startStore(
      function* () {
        yield* takeEvery(refreshDay, moveToToday);
      },
      { workoutsPlan: createPlans() },
    );
    store.dispatch(refreshDay());
    store.dispatch(setSelectedWeek(week));
    const sheet = BottomModal.open();
    await drawScreen(store, <ReschedulePicker />);
    vi.setSystemTime(new Date(`${sent}T08:00`));
    await act(async () => store.dispatch(refreshDay()));
    expect(sheet.isOpen()).toBe(isOpen);
  },
);
