// @vitest-environment happy-dom
import { act, createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, it, vi } from 'vitest';
import { GrowthbookClient } from './GrowthbookClient';
import { useFeatureToggle } from './useFeatureToggle';

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

const Screen = () => `${useFeatureToggle('fr_coach')} ${useFeatureToggle('share_a_run')}`;

it('draws a screen again when the service answers differently', async () => {
  const page = document.createElement('div');
  act(() => createRoot(page).render(createElement(Screen)));
  expect(page.textContent).toBe('false true');

  act(() => GrowthbookClient.init());
  const answer = (fr_coach: unknown) =>
    act(async () =>
      GrowthbookClient.growthbook?.setPayload({
        features: { fr_coach: { defaultValue: fr_coach }, share_a_run: { defaultValue: null } },
      }),
    );
  await answer(true);
  expect(page.textContent).toBe('true true');

  act(() => GrowthbookClient.overrideFeature('share_a_run', false));
  await answer(false);
  expect(page.textContent).toBe('true false');
});
