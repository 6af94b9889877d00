// @vitest-environment happy-dom
import { act } from 'react';
import { expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { setSheetHost } from '@/overlays/BottomModal';
import { createSheetService, type ShownSheet } from '@/overlays/createSheetService';
import { drawScreen } from '../../../test/drawScreen';
import { startStore } from '../../../test/startStore';
import { useLevelSwitch } from './fullPlan/useLevelSwitch';
import { usePlanSelection } from './selection/usePlanSelection';

vi.mock('@/components/icons', () => ({ IconWarning: 'IconWarning' }));
vi.mock('@/components/images', async () => (await import('../../../test/plainKit')).plainKit());

function PlanButton() {
  const { openModal } = usePlanSelection();
  return <button type="button" title="Start" onClick={() => openModal('10k')} />;
}
const LevelButton = () => <button type="button" title="Start" onClick={useLevelSwitch(5)} />;

const { trainingPlanGroupChange, workouts } = actions.ui.setOnSync;

// Otherwise people could press “Stay on …”, and would lose their progress all the same.
it.each([
  ['plan', PlanButton, trainingPlanGroupChange],
  ['level', LevelButton, workouts],
])('while the %s changes, a second question about it can’t be answered', async (_, Button, change) => {
  let sheet: ShownSheet | undefined;
  const draw = (shown?: ShownSheet) => {
    sheet = shown;
  };
  setSheetHost(createSheetService({ draw, slideOut: () => false, savePicker: vi.fn() }).host);
  const store = startStore(function* () {});
  store.dispatch(change());
  const { press } = await drawScreen(store, <Button />);
  await press('Start');
  expect(sheet?.isLoading).toBe(true);
  await act(async () => store.dispatch(change(false)));
  expect(sheet?.isLoading).toBe(false);
});
