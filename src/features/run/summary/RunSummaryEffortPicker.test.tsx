// @vitest-environment happy-dom
import { createRef, type ReactNode } from 'react';
import { expect, it, vi } from 'vitest';
import type { SheetContentHandle } from '@/overlays/sheetContents';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { RunSummaryEffortPicker } from './RunSummaryEffortPicker';

vi.mock('@/components', async () => (await import('../../../../test/plainKit')).plainKit());
vi.mock('react-native', async (load) => ({
  ...(await load<object>()),
  ...(await import('../../../../test/screenReader')),
}));
vi.mock('react-native-reanimated', () => ({
  default: { View: () => null },
  css: { create: (styles: object) => styles },
  useReducedMotion: () => true,
}));
// No finger moves the slider here, but a screen reader.
vi.mock('react-native-gesture-handler', () => ({
  Gesture: new Proxy({}, { get: (_gesture, _name, self) => () => self }),
  GestureDetector: ({ children }: { children: ReactNode }) => children,
}));

async function open(savingType: 'workout' | 'manual', currentRunResults?: object) {
  const store = startStore(function* () {}, { run: { currentRunResults } });
  const sheet = createRef<SheetContentHandle>();
  const { page, press } = await drawScreen(
    store,
    <RunSummaryEffortPicker savingType={savingType} ref={sheet} />,
  );
  return {
    page,
    sheet,
    getResult: () => store.getState().run.currentRunResults,
    moveUp: () => press('increment'),
  };
}

it('stores each effort that it shows, from the first one on', async () => {
  const { page, sheet, getResult, moveUp } = await open('workout', { pathId: 'RUN_1' });
  expect(getResult()).toEqual({ pathId: 'RUN_1', effort: 5, savingType: 'workout' });
  await moveUp();
  expect(getResult()?.effort).toBe(6);
  expect(page.textContent).toContain('6 – Moderate. Could talk in short spurts');
  await moveUp();
  expect(page.textContent).toContain('7 – Hard. Could barely talk');
  sheet.current?.save();
  expect(getResult()?.effort).toBe(7);
});

it('opens with what was chosen before', async () => {
  const { getResult } = await open('workout', { effort: 8 });
  expect(getResult()?.effort).toBe(8);
});

it('stores the effort of a run that is typed in, before anything else of it', async () => {
  const { getResult } = await open('manual');
  expect(getResult()).toEqual({ effort: 5, savingType: 'manual' });
});
