// @vitest-environment happy-dom
import { QueryClientProvider } from '@tanstack/react-query';
import { act, Fragment, type ReactNode } from 'react';
import { expect, it, vi } from 'vitest';
import { queryClient } from '@/api/queryClient';
import { settings } from '@/config/settings';
import { ProblemSubjectList } from '@/constants/support';
import { actions } from '@/core/actions';
import { BottomModal } from '@/overlays/BottomModal';
import type { DialogOptions } from '@/overlays/GlobalDialog';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { ContactSupportView } from '../support/ContactSupportView';
import { MyDetailsView } from './MyDetailsView';

vi.mock('react-native-reanimated', () => ({ useSharedValue: () => ({ value: 0 }) }));
interface Cells {
  data: unknown[];
  keyExtractor: (item: unknown) => string;
  renderCell: (item: unknown) => ReactNode;
}
vi.mock('@/components', async () =>
  (await import('../../../../test/plainKit')).plainKit({
    CellWrapper: ({ data, keyExtractor, renderCell }: Cells) =>
      data.map((item) => <Fragment key={keyExtractor(item)}>{renderCell(item)}</Fragment>),
  }),
);
vi.mock('@/components/listItems/ListItemFrame', () => ({ ListItemFrame: () => null }));
vi.mock('../support/RequestSent', () => ({ RequestSent: () => null }));
vi.mock('@/overlays/Dialog', () => ({ Dialog: ({ content }: DialogOptions) => content?.bodyKey }));

const queue = (type: string) => ({ network: { cachedNetworkActions: [{ action: { type } }] } });

it.each([
  ['of a run', queue(actions.run.savePreparedWorkout.type), true],
  ['of an allergy', queue(actions.nutrition.sendAnswers.type), true],
  ['of a first run', { user: { isFirstRunUnsent: true } }, true],
  ['of the level that a first run has earned', { firstRun: { earnedLevel: 3, pendingRunId: 7 } }, true],
  ['not of a tick in the shopping list', queue(actions.nutrition.tickIngredient.type), false],
  ['not of a first run in a build that tells nobody', { user: { isFirstRunUnsent: true } }, false, ''],
])(
  'the question before signing out warns %s that isn’t at the server yet, and support gives no advice to lose it',
  async (_, state, losesWork, url = '/') => {
    Object.assign(settings, { firebaseAuthUrl: url, firebaseDatabaseUrl: url });
    const store = startStore(function* () {}, state);
    const { page } = await draw(store, <MyDetailsView />);
    expect(page.textContent?.includes('hasn’t been saved online yet and will be lost.')).toBe(losesWork);

    vi.spyOn(BottomModal, 'open').mockImplementation((sheet) =>
      Object(sheet).controlItemSelectCallback(ProblemSubjectList.NOT_WORKING),
    );
    const { page: form } = await draw(store, <ContactSupportView />);
    await act(async () => form.querySelector('button')?.click());
    expect(form.textContent).toContain(ProblemSubjectList.NOT_WORKING);
    expect(form.textContent?.includes('reinstall the app')).toBe(!losesWork);
  },
);

it('shows only the details that are known', async () => {
  const store = startStore(function* () {});
  const { page, find } = await draw(store, <MyDetailsView />);
  expect(page.textContent).not.toMatch(/Female|\d/);
  expect(find('Delete account')).not.toBeNull();
  const profile = { code: 'a', email: 'jane@example.com', age: 34, weight: 70 };
  await act(async () => void store.dispatch(actions.user.updateUserProfileData(profile)));
  expect(['Name', 'Age', 'Height', 'Weight', 'Target weight'].map((row) => find(row)?.textContent)).toEqual([
    'Jane',
    '34',
    '',
    '70 kg',
    '',
  ]);
});

const draw = (store: ReturnType<typeof startStore>, screen: ReactNode) =>
  drawScreen(store, <QueryClientProvider client={queryClient}>{screen}</QueryClientProvider>);
