import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { actions } from '@/core/actions';
import { goBack, goBackFrom } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useParams } from '@/navigation/useParams';
import type { MealItem } from '@/records/nutrition';

/**
 * Returns a function that swaps the meal. After the swap, this screen closes, and so does the old meal's screen beneath
 * it.
 */
export function useMealSwap() {
  const dispatch = useDispatch();
  const { mealId, isInActionCard } = useParams<typeof Routes.ChangeMeal>();
  const [hasEnded, setEnded] = useState(false);
  // A link may have opened another screen over these two meanwhile. Then they close when the person comes back to them.
  const isInFront = useIsFocused();
  useEffect(() => {
    if (!hasEnded || !isInFront) return;
    goBack();
    if (!isInActionCard) goBackFrom(Routes.Meal);
  }, [hasEnded, isInFront, isInActionCard]);
  return ({ id }: MealItem) => {
    if (mealId !== undefined) dispatch(actions.nutrition.changeMeal(mealId, id, () => setEnded(true)));
  };
}
