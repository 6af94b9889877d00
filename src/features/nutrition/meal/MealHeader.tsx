import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { MealStatusHeader, ScalableImageHeader, Text } from '@/components';
import { useText } from '@/locales';
import type { MealItem } from '@/records/nutrition';
import { isSmallScreen } from '@/theme/screen';
import { EatenShade } from '../EatenShade';
import { joinFacts, measure } from '../mealFacts';

interface MealHeaderProps {
  meal?: MealItem;
  /** How far the screen has scrolled. */
  value: SharedValue<number>;
}

/** The dish, and below it its name, time and energy. */
export const MealHeader = memo(function MealHeader({ meal, value }: MealHeaderProps) {
  const t = useText('units');
  const overlay = meal && (
    <>
      <EatenShade status={meal.status} />
      <View style={styles.status}>
        <MealStatusHeader meal={meal} />
      </View>
    </>
  );
  return (
    <ScalableImageHeader photo={meal?.photo} scrollValue={value} imageOverlay={overlay}>
      {meal && (
        <View style={styles.texts}>
          <Text type={isSmallScreen ? 'title_M' : 'title_L'} role="heading" aria-level={1}>
            {meal.title}
          </Text>
          <Text colorKey="grey75">
            {joinFacts(measure(meal.time, t('minutesShort')), measure(meal.calories, 'kcal'))}
          </Text>
        </View>
      )}
    </ScalableImageHeader>
  );
});

const styles = StyleSheet.create({
  status: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  texts: { gap: 8, padding: 16 },
});
