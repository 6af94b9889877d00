// @vitest-environment happy-dom
import { act, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useTypedText } from './useTypedText';

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it.each([
  ['takes over each text at once', 0, (text: string) => text, 'tempo run'],
  ['needs a moment for each letter', 50, (text: string) => text, 'tempo run'],
  ['takes over only five letters', 0, (text: string) => text.slice(0, 5), 'tempo'],
  ['takes over no letter', 50, () => '', ''],
  ['writes it in capitals', 0, (text: string) => text.toUpperCase(), 'TEMPO RUN'],
])('a field shows what its owner accepts, if the owner %s', async (_, delay, answer, expected) => {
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

/**
 * Types a letter at the end, as somebody does in a browser. React replaces the setter of `value` by its own, and takes
 * no notice of texts that are set with that one. So the browser's setter is called.
 */
function typeLetter(input: HTMLInputElement, letter: string) {
  const value = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value');
  value?.set?.call(input, input.value + letter);
  input.dispatchEvent(new Event('input', { bubbles: true }));
}
