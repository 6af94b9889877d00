// @vitest-environment happy-dom
import { QueryClientProvider } from '@tanstack/react-query';
import { expect, it, vi } from 'vitest';
import { queryClient } from '@/api/queryClient';
import { actions } from '@/core/actions';
import type { DialogOptions } from '@/overlays/GlobalDialog';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { MyDetailsView } from './MyDetailsView';

vi.mock('react-native-reanimated', () => ({ useSharedValue: () => ({ value: 0 }) }));
vi.mock('@/components', async () => (await import('../../../../test/plainKit')).plainKit());
vi.mock('@/overlays/Dialog', () => ({ Dialog: ({ content }: DialogOptions) => content?.bodyKey }));

it.each([
  ['a run', actions.run.savePreparedWorkout.type, true],
  ['the path of a run', actions.run.saveRunningPoints.type, true],
  ['something bought', 'nutrition/any', false],
])('signing out while %s waits for the server (%s) loses a run: %s', async (_, type, isTold) => {
  const store = startStore(function* () {}, {
    network: { cachedNetworkActions: [{ action: { type } }] },
  });
  const { page } = await drawScreen(
    store,
    <QueryClientProvider client={queryClient}>
      <MyDetailsView />
    </QueryClientProvider>,
  );
  expect(page.textContent?.includes('Runs that haven’t been saved online yet will be lost.')).toBe(isTold);
});
