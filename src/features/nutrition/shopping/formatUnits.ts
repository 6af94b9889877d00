import { t } from '@/locales';
import type { ShoppingListIngredient } from '@/records/nutrition';

type Amount = Partial<Pick<ShoppingListIngredient, 'amount' | 'units' | 'size' | 'quantity'>>;

/** "200 g", "1 piece (50 g)", "3 pcs. (150 g)" or "2 large pcs. (300 g)". */
export function formatUnits({ amount, units, size, quantity }: Amount) {
  const measured = [amount, units].filter(Boolean).join(' ');
  if (!quantity) return measured;
  const piece = t('shoppingList:piece');
  const pieces = quantity === 1 ? piece : t('shoppingList:pieces');
  return [quantity, size !== piece && size, pieces, measured && `(${measured})`].filter(Boolean).join(' ');
}
