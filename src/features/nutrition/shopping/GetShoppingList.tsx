import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { HOME_WRAPPER_SAFE_AREA, IconShoppingList, SEGMENT_BAR_HEIGHT, StateCard } from '@/components';

interface GetShoppingListProps {
  isLoading: boolean;
  onCreatePress: () => void;
}

/** Takes the place of a shopping list. */
export function GetShoppingList({ isLoading, onCreatePress }: GetShoppingListProps) {
  const create = () => {
    onCreatePress();
    Analytics.maybeLogCustomEvent(AnalyticsEvents.SHOPPING_LIST_CREATE);
  };
  return (
    <StateCard
      icon={IconShoppingList}
      title="shoppingList:createList"
      body="shoppingList:tapButtonToCreate"
      button="shoppingList:createList"
      height={HOME_WRAPPER_SAFE_AREA - SEGMENT_BAR_HEIGHT}
      isLoading={isLoading}
      onPress={create}
    />
  );
}
