// @vitest-environment happy-dom
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import type { WorkoutExercise } from '@/records/plan';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { ExerciseList } from './ExerciseList';

interface Cells {
  data: WorkoutExercise[];
  renderCell: (exercise: WorkoutExercise) => ReactNode;
}
vi.mock('@/components', async () =>
  (await import('../../../../test/plainKit')).plainKit({
    CellWrapper: ({ data, renderCell }: Cells) =>
      data.map((exercise) => <p key={exercise.id}>{renderCell(exercise)}</p>),
    ImageListItem: ({ subtitle }: { subtitle: string }) => subtitle,
  }),
);
afterEach(() => void vi.restoreAllMocks());

const run: WorkoutExercise = {
  id: 1,
  key: 'sp_slow_run',
  type: 'exercise',
  title: 'Slow run',
  distance: 6000,
  fallbackDuration: 2520,
};

it.each<[string, Parameters<typeof startStore>[1], string]>([
  ['outdoors', { permissions: { statuses: { location: 'granted' } } }, '6 km'],
  ['before the location has been asked for', {}, '6 km'],
  ['on a treadmill', { user: { settings: { useTreadmill: true } } }, '42 min'],
  ['without the location', { permissions: { statuses: { location: 'blocked' } } }, '42 min'],
  [
    'once Android won’t ask for it again',
    { permissions: { deniedPermissions: { location: true } } },
    '42 min',
  ],
])('says how a run will be measured %s', async (_where, left, measure) => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('android');
  const store = startStore(function* () {}, left);
  const list = <ExerciseList section={{ type: 'workout', exercises: [run] }} onOpen={() => {}} />;
  const { page } = await drawScreen(store, list);
  expect(page.textContent).toBe(measure);
});
