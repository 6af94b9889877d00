import { useDispatch } from 'react-redux';
import { TaskListItem } from '@/components';
import { actions } from '@/core/actions';
import type { ShoppingListIngredient, ShoppingListKeys } from '@/records/nutrition';
import { formatUnits } from './formatUnits';

interface ShoppingListItemProps {
  ingredient: ShoppingListIngredient;
  /** The days of the list to which the ingredient belongs. */
  keys: ShoppingListKeys;
  isFinished: boolean;
}

export function ShoppingListItem({ ingredient, keys, isFinished }: ShoppingListItemProps) {
  const dispatch = useDispatch();
  const { id, name, image, is_bought } = ingredient;
  const { bought_from, bought_to } = keys;
  const tick = (wasBought: boolean) =>
    dispatch(actions.nutrition.tickIngredient({ id, is_bought: !wasBought, bought_from, bought_to }));
  return (
    <TaskListItem
      title={name}
      subtitle={formatUnits(ingredient)}
      image={image}
      isCompleted={is_bought || isFinished}
      isDisabled={isFinished}
      onPress={tick}
      testID={`button_ingredient_${id}`}
    />
  );
}
