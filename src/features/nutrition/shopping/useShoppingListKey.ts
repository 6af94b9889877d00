import { useSelector } from 'react-redux';
import { QueryKeys } from '@/api/queryKeys';
import { selectors } from '@/core/selectors';

/** Another week, language or unit system is another list. */
export function useShoppingListKey() {
  const keys = useSelector(selectors.nutrition.getShoppingListValidKeys);
  const language = useSelector(selectors.user.getLocale);
  const unitSystem = useSelector(selectors.user.getUnitSystem);
  return [QueryKeys.SHOPPING_LIST, keys?.bought_from, keys?.bought_to, language, unitSystem] as const;
}
