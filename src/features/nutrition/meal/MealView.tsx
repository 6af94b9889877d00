import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import {
  ActionBarTypes,
  FLOATING_BAR_ROOM,
  FloatingBar,
  HandledScrollView,
  ScalableImageHeaderOverlay,
  Text,
} from '@/components';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import type { Routes } from '@/navigation/routes';
import { useParams } from '@/navigation/useParams';
import { theme } from '@/theme/theme';
import { MealStatusBar } from '../MealStatusBar';
import { IngredientsList } from './IngredientsList';
import { InstructionsCard } from './InstructionsCard';
import { MealHeader } from './MealHeader';

/** One meal of the plan: its nutrients, its ingredients, and how it is made. */
export function MealView() {
  const t = useText('nutrition');
  const { mealId } = useParams<typeof Routes.Meal>();
  const meal = useSelector(selectors.nutrition.getMealWithId(mealId));
  const scrollValue = useSharedValue(0);
  const id = meal?.id;
  useEffect(() => {
    if (id !== undefined) Analytics.maybeLogCustomEvent(AnalyticsEvents.MEAL_OPEN, { mealID: id });
  }, [id]);
  const unit = meal ? 'g' : '';
  const nutrients = [
    { label: t('fats'), count: meal?.fat, unit },
    { label: t('carbs'), count: meal?.carbs, unit },
    { label: t('protein'), count: meal?.protein, unit },
  ];
  return (
    <View style={styles.screen}>
      <ScalableImageHeaderOverlay scrollValue={scrollValue} title={meal?.title} titleOffset={56} />
      <HandledScrollView scrollValue={scrollValue} contentContainerStyle={styles.content}>
        <MealHeader meal={meal} value={scrollValue} />
        <View style={styles.cards}>
          <IngredientsList titleKey="nutritionalValue" items={nutrients} />
          {meal && <IngredientsList titleKey="ingredients" items={meal.ingredients} withServings />}
          {meal && <InstructionsCard instructions={meal.instructions} />}
          <Text type="label_M" colorKey="grey75">
            {t('yourCookedMealMightLookDfferent')}
          </Text>
        </View>
      </HandledScrollView>
      {meal && (
        <MealStatusBar meal={meal} type={ActionBarTypes.DARK}>
          {(bar) => <FloatingBar>{bar}</FloatingBar>}
        </MealStatusBar>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  content: { paddingBottom: FLOATING_BAR_ROOM + 16 },
  cards: { gap: 16, padding: 16 },
});
