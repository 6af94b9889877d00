// @vitest-environment happy-dom
import { useState } from 'react';
import { expect, it, vi } from 'vitest';
import { drawScreen } from '../../../test/drawScreen';
import { startStore } from '../../../test/startStore';
import { PickerColumn } from './PickerColumn';

vi.mock('react-native', async (load) => ({
  ...(await load<object>()),
  ...(await import('../../../test/screenReader')),
}));
vi.mock('@/components', async () => (await import('../../../test/plainKit')).plainKit());
vi.mock('react-native-reanimated', () => ({ useReducedMotion: () => true }));

function Wheel() {
  const [minutes, setMinutes] = useState('10');
  return (
    <>
      <output>{minutes}</output>
      <PickerColumn
        options={[5, 10, 15, 20].map((value) => ({ value }))}
        selected={minutes}
        setSelected={setMinutes}
        label="Minutes"
      />
    </>
  );
}

it('a phone’s screen reader turns the wheel by one value at a time, up to its ends', async () => {
  const { page, press } = await drawScreen(
    startStore(function* () {}),
    <Wheel />,
  );
  const seen = [];
  for (const action of ['increment', 'increment', 'increment', 'decrement']) {
    await press(action);
    seen.push(page.querySelector('output')?.textContent);
  }
  expect(seen).toEqual(['15', '20', '20', '15']);
});
