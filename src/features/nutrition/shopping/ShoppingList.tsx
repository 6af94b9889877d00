import { useIsFocused } from '@react-navigation/native';
import { Fragment, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import {
  Button,
  ButtonTypes,
  CollapsibleCell,
  IconWarning,
  type PaginatedPageProps,
  TDLSeparator,
  TextPreset,
  TextPresetTypes,
} from '@/components';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { BottomModal } from '@/overlays/BottomModal';
import { formatStringfromDates } from '@/utils/dateTexts';
import { validShoppingList } from '@/utils/validShoppingList';
import { GetShoppingList } from './GetShoppingList';
import { ShoppingListItem } from './ShoppingListItem';

/** What to buy for the rest of the week. Once loaded, the list works without internet, as in the cellar of a shop. */
export function ShoppingList({ focused = false }: PaginatedPageProps) {
  const t = useText('shoppingList');
  const keys = useSelector(selectors.nutrition.getShoppingListKeys);
  const hasMeals = useSelector(selectors.nutrition.getMeals) !== undefined;
  const shoppingList = useSelector(selectors.nutrition.getShoppingList);
  const { loading } = useSelector(selectors.ui.getOnSync.shoppingList);
  const dispatch = useDispatch();
  const isCreated = validShoppingList(keys);
  const isInFront = useIsFocused() && focused;
  const isMissing = isCreated && !shoppingList;
  useEffect(() => {
    if (isInFront && isMissing) dispatch(actions.nutrition.fetchShoppingList());
  }, [isInFront, isMissing, dispatch]);

  if (!isCreated || !shoppingList) {
    const create = () => dispatch(actions.nutrition.fetchShoppingList());
    return <GetShoppingList isLoading={loading} onCreatePress={create} />;
  }
  const { categories, is_finished: isFinished } = shoppingList;
  return (
    <View style={styles.page}>
      <TextPreset
        type={TextPresetTypes.SECTION_PRIMARY}
        title={t('productForThisWeek')}
        body={formatStringfromDates([
          { date: keys.bought_from, formatStr: 'MM/d', prefix: t('from') },
          { date: keys.bought_to, formatStr: 'MM/d', prefix: t('to') },
        ])}
      />
      {categories.map(({ title, ingredients }) => (
        <CollapsibleCell key={title} label={t.dynamic(title)} testID={`button_collapsibleCell_${title}`}>
          {ingredients.map((ingredient) => (
            <Fragment key={ingredient.id}>
              <TDLSeparator />
              <ShoppingListItem ingredient={ingredient} keys={keys} isFinished={isFinished} />
            </Fragment>
          ))}
        </CollapsibleCell>
      ))}
      {!isFinished && (
        <Button
          label={t('finishedShopping')}
          type={ButtonTypes.SECONDARY}
          disabled={!hasMeals}
          isLoading={loading}
          onPress={() => confirmEnd(() => dispatch(actions.nutrition.closeShoppingList()))}
          testID="button_finishedShopping"
        />
      )}
    </View>
  );
}

const confirmEnd = (finish: () => void) =>
  BottomModal.open({
    icon: IconWarning,
    title: 'shoppingList:youSure',
    body: 'shoppingList:thisActionWillClose',
    buttonLabel: 'shoppingList:finishedShopping',
    buttonEvent: AnalyticsEvents.SHOPPING_LIST_FINISHED,
    buttonCallback: finish,
    secondaryButtonLabel: 'shoppingList:stillShopping',
  });

const styles = StyleSheet.create({
  page: { gap: 16, paddingVertical: 24, paddingHorizontal: 16 },
});
