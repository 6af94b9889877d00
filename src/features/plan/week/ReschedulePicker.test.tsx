// @vitest-environment happy-dom
import { act } from 'react';
import { expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import type { PickableDay } from './listPickableDays';
import { ReschedulePicker } from './ReschedulePicker';

vi.mock('@/components', async () => (await import('../../../../test/plainKit')).plainKit());
vi.mock('./ReschedulePickerItem', () => ({
  ReschedulePickerItem: ({ day, onPress }: { day: PickableDay; onPress: (day: number) => void }) => (
    <button type="button" title={day.label} onClick={() => onPress(day.value)} />
  ),
}));

const { rescheduleWeek, setSelectedWeek } = actions.workoutsPlan;

it('days that were chosen for one week don’t move the workouts of another', async () => {
  const createWeek = (week: number) => [1, 2, 3, 4, 5, 6, 7].map((day) => ({ week, day }));
  const store = startStore(function* () {}, {
    user: { userInfo: { workout_days: [1, 3] } },
    workoutsPlan: { workouts: [createWeek(1), createWeek(2)], fetchDate: '2026-03-02' },
  });
  store.dispatch(setSelectedWeek(1));
  const { press } = await drawScreen(store, <ReschedulePicker />);
  await press('Wednesday, 11');
  await press('Friday, 13');
  await press('Reschedule week');
  await act(async () => store.dispatch(setSelectedWeek(0)));
  await press('Reschedule week');
  expect(store.dispatchedOf(rescheduleWeek)).toMatchObject([{ payload: [1, 5] }, { payload: [1, 3] }]);
});
