// @vitest-environment happy-dom
import { act, useMemo } from 'react';
import { createRoot } from 'react-dom/client';
import { afterEach, expect, it, vi } from 'vitest';
import { locale, t, useText } from '.';

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
afterEach(() => locale.changeLanguage('en'));

it('the English texts answer by key', () => {
  expect(t('tabs:PlanTab')).toBe('Plan');
  expect(t('ok')).toBe('OK');
  expect(t('units:day', { count: 3 })).toBe('days');
  expect(t.dynamic('exceptions:The server is closed today')).toBe('The server is closed today');
  // @ts-expect-error a key that no text has
  expect(t('tabs:NoTab')).toBe('NoTab');
});

const translate = vi.fn();

function Screen() {
  const text = useText('landing');
  const drawn = useMemo(() => {
    translate();
    return `${locale.language}: ${text('support')}, ${text('common:ok')}`;
  }, [text]);
  return <p>{drawn}</p>;
}

it('a screen and what it has memoised are drawn again after a language switch, and only then', async () => {
  const container = document.createElement('div');
  const root = createRoot(container);

  await act(async () => root.render(<Screen />));
  await act(async () => root.render(<Screen />));
  expect(container.textContent).toBe('en: Contact support, OK');
  expect(translate).toHaveBeenCalledTimes(1);

  await act(() => locale.changeLanguage('pt'));
  expect(container.textContent).toBe('pt: Contact support, OK');
  act(() => root.unmount());
});
