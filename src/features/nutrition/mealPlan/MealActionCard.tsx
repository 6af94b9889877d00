import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import {
  CellWrapper,
  MealStatusHeader,
  PressableVibration,
  RemoteImage,
  TDLSeparator,
  Text,
} from '@/components';
import { joinLabels } from '@/components/listItems/joinLabels';
import { NutritionStatus } from '@/constants/nutrition';
import { RemoteImageTypes } from '@/constants/remoteImages';
import { useText } from '@/locales';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { MealItem } from '@/records/nutrition';
import { EatenShade } from '../EatenShade';
import { MealStatusBar } from '../MealStatusBar';
import { joinFacts, measure } from '../mealFacts';
import { isSettled } from '../mealOptions';

const expandedImageHeight = 196;
const shrunkImageHeight = 104;

/** A meal of the chosen day. It shrinks once it was eaten or skipped. */
export const MealActionCard = memo(function MealActionCard({ meal }: { meal: MealItem }) {
  const t = useText('nutrition');
  const { id, type, title, photo, status, calories } = meal;
  const isDone = isSettled(status);
  const energy = measure(calories, 'kcal');
  const mark = status === NutritionStatus.DONE ? t('markedAsLogged') : t('markedAsSkipped');
  return (
    <CellWrapper>
      <PressableVibration
        aria-label={joinLabels(t(type), title, energy, isDone ? mark : undefined)}
        onPress={() => navigate(Routes.EatNavigator, { screen: Routes.Meal, params: { mealId: id } })}
        testID={`button_meal_${type}`}
      >
        <Animated.View style={[shrinking.window, isDone && shrinking.shrunk]}>
          <Animated.View style={[shrinking.picture, isDone && shrinking.raised]}>
            <RemoteImage source={photo} type={RemoteImageTypes.BANNER} style={StyleSheet.absoluteFill} />
          </Animated.View>
          <EatenShade status={status} />
          <MealStatusHeader meal={meal} />
        </Animated.View>
        <View style={styles.texts}>
          <Text type="text_M_Em">{title}</Text>
          <Text type="label_M" colorKey="grey75">
            {joinFacts(t(type), energy)}
          </Text>
        </View>
      </PressableVibration>
      <MealStatusBar meal={meal} isInActionCard>
        {(bar) => (
          <>
            <TDLSeparator />
            {bar}
          </>
        )}
      </MealStatusBar>
    </CellWrapper>
  );
});

const moving = { transitionDuration: 300 } as const;

const shrinking = css.create({
  window: {
    height: expandedImageHeight,
    overflow: 'hidden',
    transitionProperty: 'height',
    ...moving,
  },
  shrunk: { height: shrunkImageHeight },
  picture: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: expandedImageHeight,
    transform: [{ translateY: 0 }],
    transitionProperty: 'transform',
    ...moving,
  },
  /** Moves the picture up as the card shrinks, so that its middle stays in sight. */
  raised: { transform: [{ translateY: (shrunkImageHeight - expandedImageHeight) / 2 }] },
});

const styles = StyleSheet.create({ texts: { gap: 4, padding: 16 } });
