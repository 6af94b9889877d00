// @vitest-environment happy-dom
import { act, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useTypedText } from './useTypedText';

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it.each([
  ['answers at once', 0, (text: string) => text, 'tempo run'],
  ['needs a moment for each letter', 50, (text: string) => text, 'tempo run'],
  ['takes five letters', 0, (text: string) => text.slice(0, 5), 'tempo'],
  ['takes none', 50, () => '', ''],
  ['makes another text of it', 0, (text: string) => text.toUpperCase(), 'TEMPO RUN'],
])('a field whose owner %s', async (_, delay, answer, expected) => {
  const page = document.createElement('div');
  const root = createRoot(page);
  await act(async () => root.render(<OwnedField delay={delay} answer={answer} />));
  const input = page.querySelector('input') as HTMLInputElement;
  for (const letter of 'tempo run') {
    await act(async () => typeLetter(input, letter));
    await act(async () => vi.advanceTimersByTime(30));
  }
  await act(async () => vi.advanceTimersByTime(500));
  expect(input.value).toBe(expected);
  await act(async () => root.unmount());
});

function OwnedField({ delay, answer }: { delay: number; answer: (text: string) => string }) {
  const [value, setValue] = useState('');
  const [shown, report] = useTypedText(value, (text) => {
    if (delay) setTimeout(() => setValue(answer(text)), delay);
    else setValue(answer(text));
  });
  return <input value={shown} onChange={({ target }) => report(target.value)} />;
}

/** As a browser does: behind what stands there. React hears only of values that it hasn't set itself. */
function typeLetter(input: HTMLInputElement, letter: string) {
  const value = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value');
  value?.set?.call(input, input.value + letter);
  input.dispatchEvent(new Event('input', { bubbles: true }));
}
