// @vitest-environment happy-dom
import { act } from 'react';
import { expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { goBack, goBackFrom } from '@/navigation/navigationService';
import { cookMeal } from '../../../../test/cookMeal';
import { drawScreen } from '../../../../test/drawScreen';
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
