import type { ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { type ActionBarTypes, MealStatusSelector } from '@/components';
import { NutritionStatus } from '@/constants/nutrition';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { MealItem } from '@/records/nutrition';
import { getMealStatusOptions, hasMealOptions } from './mealOptions';

interface MealStatusBarProps {
  meal: MealItem;
  type?: ActionBarTypes;
  /** On a card of the plan, and not on the meal's own screen. */
  isInActionCard?: boolean;
  /** Draws what surrounds the bar. If there is nothing to choose, neither is shown. */
  children: (bar: ReactNode) => ReactNode;
}

/** Logs, skips or exchanges a meal of the plan. */
export function MealStatusBar({ meal, type, isInActionCard = false, children }: MealStatusBarProps) {
  const dispatch = useDispatch();
  const currentDay = useSelector(selectors.nutrition.getCurrentDay);
  const isUnderWay = useSelector(selectors.nutrition.isMealUnderWay(meal.id));
  const options = hasMealOptions(meal, currentDay) && getMealStatusOptions(meal, currentDay);
  if (!options) return null;

  const select = (status: NutritionStatus) => {
    if (status !== NutritionStatus.CHANGE) {
      dispatch(actions.nutrition.changeMealStatus(meal, status));
      return;
    }
    navigate(Routes.EatNavigator, {
      screen: Routes.ChangeMeal,
      params: { mealId: meal.id, type: meal.type, isInActionCard },
    });
  };
  return children(
    <MealStatusSelector
      type={type}
      options={options}
      context={isInActionCard ? meal.title : undefined}
      isLoading={isUnderWay}
      onSelect={select}
    />,
  );
}
