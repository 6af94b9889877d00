import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { CellList, IconClose, ImageListItem, RegularHeader, SegmentBar, Spacer } from '@/components';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { useParams } from '@/navigation/useParams';
import type { MealItem } from '@/records/nutrition';
import { isIOS } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { joinFacts, measure } from '../mealFacts';
import { filterMeals, findFirstCategory, nutritionCategories } from './mealCategories';
import { useMealSwap } from './useMealSwap';

/** The dishes of the plan, one of which may take the meal's place. */
export function ChangeMealView() {
  const t = useText('nutrition');
  const { mealId, type, isInActionCard } = useParams<typeof Routes.ChangeMeal>();
  const replaced = useSelector(selectors.nutrition.getMeal(mealId));
  const meals = useSelector(selectors.nutrition.getUniqueMeals);
  const { loading } = useSelector(selectors.ui.getOnSync.global);
  const [category, setCategory] = useState(() => findFirstCategory(meals, type, replaced));
  const scrollValue = useSharedValue(0);
  const swap = useMealSwap();
  // Otherwise an iPhone's swipe would close the meal beneath, too. Opened from a card, this page has none beneath it.
  const isLocked = loading || (isIOS && isInActionCard === false);
  useBackHandler(Routes.ChangeMeal, undefined, !isLocked);

  return (
    <View style={styles.screen}>
      <RegularHeader
        title={t('changeMeal')}
        withBackIcon={false}
        rightIcon={IconClose}
        rightName={t('common:close')}
        scrollValue={scrollValue}
      />
      <View style={styles.categories}>
        <SegmentBar
          options={nutritionCategories}
          selected={category}
          onSelected={(_, index) => setCategory(nutritionCategories[index]?.key ?? category)}
          isOverflowing
        />
      </View>
      <CellList
        // Each category begins at its top.
        key={category}
        data={replaced ? filterMeals(meals, category, replaced) : []}
        renderItem={({ item }) => <Dish meal={item} onPress={swap} />}
        keyExtractor={({ outsourceId, id }) => `Meal_${outsourceId}_${id}`}
        ListHeaderComponent={<Spacer h={32} />}
        ListFooterComponent={<Spacer h={theme.footer} />}
        scrollValue={scrollValue}
        isPadded
      />
    </View>
  );
}

function Dish({ meal, onPress }: { meal: MealItem; onPress: (meal: MealItem) => void }) {
  const t = useText('nutrition');
  const { thumbnail, photo, title, type, calories } = meal;
  return (
    <ImageListItem
      source={thumbnail ?? photo}
      isRound
      title={title}
      subtitle={joinFacts(t(type), measure(calories, 'kcal'))}
      withTrail={false}
      onPress={() => onPress(meal)}
      testID={`button_meal_${meal.outsourceId}`}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  // Over the header: a touch on the upper edge of the last category would otherwise count for the Close above it.
  categories: { zIndex: 3 },
});
