import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useToday } from '@/hooks/useToday';
import { goBack, goBackFrom } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useParams } from '@/navigation/useParams';
import type { MealItem } from '@/records/nutrition';
import { getTodaysWeekIndex } from '@/utils/plan/planPosition';
import { hasMealOptions } from '../mealOptions';

/**
 * Returns a function that swaps the meal. After the swap, this screen closes, and so does the old meal's screen beneath
 * it. They also close when the meal's day ends: people would take it for the same meal of the new day.
 */
export function useMealSwap() {
  const dispatch = useDispatch();
  const { mealId, isInActionCard } = useParams<typeof Routes.ChangeMeal>();
  const { loading } = useSelector(selectors.ui.getOnSync.global);
  const [hasEnded, setEnded] = useState(false);
  const isDayOver = useDayEnd(mealId);
  const isOver = hasEnded || (isDayOver && !loading);
  // A link may have opened another screen over these two meanwhile. Then they close when the person comes back to them.
  const isInFront = useIsFocused();
  useEffect(() => {
    if (!isOver || !isInFront) return;
    goBack();
    if (!isInActionCard) goBackFrom(Routes.Meal);
  }, [isOver, isInFront, isInActionCard]);
  return ({ id }: MealItem) => {
    if (mealId === undefined || isOver) return;
    dispatch(actions.nutrition.changeMeal(mealId, id, () => setEnded(true)));
  };
}

/** Whether the meal's day has ended since the screen was opened. A link can open it for a meal of an earlier day. */
function useDayEnd(mealId: MealItem['id'] | undefined) {
  const meal = useSelector(selectors.nutrition.getMeal(mealId));
  const startDay = useSelector(selectors.nutrition.getFetchDate);
  // Called only to draw the screen again on a new day.
  useToday();
  const today = getTodaysWeekIndex(startDay);
  const [openedOn] = useState(today);
  return meal !== undefined && hasMealOptions(meal, openedOn) && !hasMealOptions(meal, today);
}
