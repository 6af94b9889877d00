// @vitest-environment happy-dom
import { act } from 'react';
import { expect, it, vi } from 'vitest';
import type { MapCamera } from '@/platform/map.types';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { LiveMap } from './LiveMap';

vi.mock('./RunMap', () => ({
  RunMap: ({ camera }: { camera?: MapCamera }) => <output>{camera?.center[1]}</output>,
}));

it('stays with the runner, except for ten seconds after somebody has moved it', async () => {
  vi.useFakeTimers();
  let latitude = 48;
  const draw = () => <LiveMap position={{ latitude, longitude: 16 }} isFollowing />;
  const { page, draw: redraw } = await drawScreen(
    startStore(function* () {}),
    draw(),
  );
  document.body.append(page);
  const map = page.querySelector('output');
  /** The runner goes on for some seconds. Returns how far they have left the middle of the map behind. */
  const run = async (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      latitude++;
      await redraw(draw());
      await act(() => vi.advanceTimersByTimeAsync(1000));
    }
    return latitude - Number(map?.textContent);
  };
  const touch = () =>
    act(async () => {
      for (const type of ['mousedown', 'mouseup'])
        map?.dispatchEvent(new MouseEvent(type, { bubbles: true, button: 0, buttons: 1 }));
    });

  expect(await run(3)).toBe(0);
  await touch();
  expect(await run(9)).toBe(9);
  expect(await run(2)).toBe(0);
  vi.useRealTimers();
});
