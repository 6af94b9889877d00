import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import {
  ActionBarTypes,
  AnimatedElevation,
  HandledScrollView,
  ScalableImageHeaderOverlay,
  Text,
  useBottomBar,
} from '@/components';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import type { Routes } from '@/navigation/routes';
import { useParams } from '@/navigation/useParams';
import type { MealItem } from '@/records/nutrition';
import { effectElevationSubtle, theme } from '@/theme/theme';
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
      {meal && <FloatingStatusBar meal={meal} />}
    </View>
  );
}

function FloatingStatusBar({ meal }: { meal: MealItem }) {
  const handleLayout = useBottomBar(theme.footer);
  return (
    <MealStatusBar meal={meal} type={ActionBarTypes.DARK}>
      {(bar) => (
        <AnimatedElevation
          effect={effectElevationSubtle}
          color="grey100"
          onLayout={handleLayout}
          style={styles.bar}
        >
          <View style={styles.rounded}>{bar}</View>
        </AnimatedElevation>
      )}
    </MealStatusBar>
  );
}

const corners = 12;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  content: { paddingBottom: theme.footer + 96 },
  cards: { gap: 16, padding: 16 },
  bar: { position: 'absolute', left: 16, right: 16, bottom: theme.footer, borderRadius: corners },
  rounded: { borderRadius: corners, overflow: 'hidden' },
});
