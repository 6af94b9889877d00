// @vitest-environment happy-dom
import { act } from 'react';
import { beforeEach, expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { goBack, goBackFrom } from '@/navigation/navigationService';
import { cookMeal } from '../../../../test/cookMeal';
import { drawScreen } from '../../../../test/drawScreen';
import { phoneApp } from '../../../../test/phone/appState';
import { startStore } from '../../../../test/startStore';
import { useMealSwap } from './useMealSwap';

const { screen } = vi.hoisted(() => ({ screen: { isInFront: true } }));
vi.mock('@react-navigation/native', () => ({ useIsFocused: () => screen.isInFront }));
vi.mock('@/navigation/navigationService', () => ({ goBack: vi.fn(), goBackFrom: vi.fn() }));
vi.mock('@/navigation/useParams', () => ({ useParams: () => ({ mealId: 1 }) }));

let swap: ReturnType<typeof useMealSwap> = () => {};
function Screen() {
  swap = useMealSwap();
  return null;
}

beforeEach(() => {
  vi.clearAllMocks();
  screen.isInFront = true;
});

it('a swap that ends late closes only its own screens, and only when they are in front again', async () => {
  const store = startStore(function* () {});
  const { draw } = await drawScreen(store, <Screen />);
  const show = (isInFront: boolean) => {
    screen.isInFront = isInFront;
    return draw(<Screen />);
  };
  swap(cookMeal({ id: 2 }));
  await show(false);
  const [request] = store.dispatched.filter(actions.nutrition.changeMeal.match);
  await act(async () => request?.payload.onDone?.());
  expect(goBack).not.toHaveBeenCalled();
  await show(true);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(goBackFrom).toHaveBeenCalledExactlyOnceWith('Meal');
});

it.each([
  ['today’s dinner', 3, true],
  ['tomorrow’s dinner', 4, false],
  ['yesterday’s dinner, which a link has opened,', 2, false],
])('the choice for %s is closed on the next morning: %s', async (_, day, isClosed) => {
  vi.useFakeTimers({ now: new Date('2026-03-04T20:00'), toFake: ['Date'] });
  const store = startStore(function* () {}, {
    nutrition: { meals: [cookMeal({ id: 1, week: 1, day })], fetchDate: '2026-03-02' },
  });
  await drawScreen(store, <Screen />);
  expect(goBack).not.toHaveBeenCalled();
  phoneApp.goTo('background');
  vi.setSystemTime(new Date('2026-03-05T07:00'));
  await act(async () => phoneApp.goTo('active'));
  swap(cookMeal({ id: 2 }));
  expect(goBack).toHaveBeenCalledTimes(isClosed ? 1 : 0);
  expect(store.dispatchedOf(actions.nutrition.changeMeal)).toHaveLength(isClosed ? 0 : 1);
});
