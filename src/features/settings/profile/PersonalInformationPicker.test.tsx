// @vitest-environment happy-dom
import { QueryClientProvider } from '@tanstack/react-query';
import { act, createRef } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import { Api } from '@/api/Api';
import { createRequestError } from '@/api/createRequestError';
import { queryClient } from '@/api/queryClient';
import type { PickedProfileData } from '@/constants/user';
import { actions } from '@/core/actions';
import type { SheetContentHandle } from '@/overlays/sheetContents';
import type { UserInfo } from '@/records/user';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { PersonalInformationPicker } from './PersonalInformationPicker';

vi.mock('@/components', async () => (await import('../../../../test/plainKit')).plainKit());
vi.mock('@/features/plan/PickerColumn', () => ({
  PickerColumn: (wheel: { selected: string; setSelected: (value: string) => void }) => (
    <button type="button" onClick={({ currentTarget }) => wheel.setSelected(currentTarget.value)}>
      {wheel.selected}
    </button>
  ),
}));

/** The requests to the server. A test answers them with `accept` or `refuse`. */
const posts: { fields: Partial<UserInfo>; accept: () => void; refuse: () => void }[] = [];
vi.spyOn(Api, 'postUserPersonalData').mockImplementation(
  (fields) =>
    new Promise((resolve, reject) => {
      posts.push({
        fields,
        accept: () => resolve({ status: 200, data: fields }),
        refuse: () => reject(createRequestError('Busy', { responseStatus: 503 })),
      });
    }),
);
const answer = (index: number, how: 'accept' | 'refuse') => act(async () => posts[index]?.[how]());
const sent = () => posts.map(({ fields }) => fields);
afterEach(() => {
  posts.length = 0;
  queryClient.clear();
});

const start = (userInfo: Partial<UserInfo>, unit: 'metric' | 'imperial' = 'metric') =>
  startStore(function* () {}, { user: { userInfo, settings: { unit } } });

/**
 * Opens the sheet, turns its wheels from one position to the next, and closes it. Returns where they stood at first.
 */
async function pick(store: ReturnType<typeof start>, type: PickedProfileData, ...positions: string[][]) {
  const picker = createRef<SheetContentHandle>();
  const { page, leave } = await drawScreen(
    store,
    <QueryClientProvider client={queryClient}>
      <PersonalInformationPicker ref={picker} type={type} />
    </QueryClientProvider>,
  );
  const wheels = [...page.querySelectorAll('button')];
  const atFirst = wheels.map(({ textContent }) => textContent);
  for (const position of positions) {
    await act(async () =>
      wheels.forEach((wheel, index) => {
        wheel.value = position[index] ?? '';
        wheel.click();
      }),
    );
  }
  await act(async () => picker.current?.save());
  await leave();
  return atFirst;
}

it.each([
  ['weight', 'metric', { weight: 70.96 }, ['71', '.0']],
  ['weight', 'imperial', { weight: 70 }, ['154', '.3']],
  ['weight', 'metric', { weight: 0 }, ['40', '.0']],
  ['height', 'metric', { height: 305 }, ['300']],
  ['target_weight', 'metric', { weight: 70, target_weight: 75 }, ['69', '.0']],
] as const)(
  'saves nothing if somebody only looks at the %s (%s, %j)',
  async (type, unit, userInfo, atFirst) => {
    expect(await pick(start(userInfo, unit), type)).toEqual(atFirst);
    expect(sent()).toEqual([]);
  },
);

it('saves nothing if a wheel is turned and turned back, unless the figure was unknown before', async () => {
  await pick(start({ weight: 70.96 }), 'weight', ['72', '.0'], ['71', '.0']);
  expect(sent()).toEqual([]);
  await pick(start({ age: 0 }), 'age', ['15'], ['14']);
  expect(sent()).toEqual([{ age: 14 }]);
});

it('sends quick changes one after the other, and none of them undoes another', async () => {
  const store = start({ weight: 70, age: 40, ageRange: { from: 35, to: 45 } });
  await pick(store, 'weight', ['71', '.1']);
  await pick(store, 'age', ['39']);
  expect(store.getState().user.userInfo).toMatchObject({ weight: 70, age: 40 });
  expect(await pick(store, 'weight', ['70', '.0'])).toEqual(['71', '.1']);
  expect(sent()).toEqual([{ weight: 71.1 }]);
  await answer(0, 'accept');
  expect(store.getState().user.userInfo).toMatchObject({ weight: 71.1, ageRange: { from: 35, to: 45 } });
  for (const index of [1, 2]) await answer(index, 'accept');
  expect(sent()).toEqual([{ weight: 71.1 }, { age: 39 }, { weight: 70 }]);
  expect(store.getState().user.userInfo).toMatchObject({ weight: 70, age: 39, ageRange: undefined });
  expect(store.dispatchedOf(actions.user.fetchWeightEntries)).toHaveLength(2);
});

it('reports a change that the server refuses, and shows the old figure again', async () => {
  const store = start({ height: 170 });
  await pick(store, 'height', ['171']);
  await answer(0, 'refuse');
  expect(store.dispatchedOf(actions.ui.handleError)).toHaveLength(1);
  expect(await pick(store, 'height')).toEqual(['170']);
});
