import { useSelector } from 'react-redux';
import {
  CellWrapper,
  Icon,
  IconCheckmark,
  IconX,
  ImageListItem,
  MenuListItem,
  SectionHeader,
} from '@/components';
import { NutritionStatus } from '@/constants/nutrition';
import { selectors } from '@/core/selectors';
import { joinFacts, measure } from '@/features/nutrition/mealFacts';
import { useText } from '@/locales';
import { createLink, navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { MealItem } from '@/records/nutrition';

/** The last three meals that were eaten or skipped. "Show more" leads to the meal plan. */
export function RecentMeals() {
  const t = useText('account');
  const meals = useSelector(selectors.nutrition.getLastThreeMeals);
  const isPlanOver = useSelector(selectors.nutrition.getIsExpired);
  if (meals.length === 0 || isPlanOver) return null;

  const renderMeal = ({ id, thumbnail, photo, title, type, calories, status }: MealItem) => {
    const isDone = status === NutritionStatus.DONE;
    return (
      <ImageListItem
        source={thumbnail ?? photo}
        title={title}
        subtitle={joinFacts(t.dynamic(`nutrition:${type}`), measure(calories, 'kcal'))}
        customTrail={<Icon icon={isDone ? IconCheckmark : IconX} color={isDone ? 'primary75' : 'red100'} />}
        trailLabel={t(isDone ? 'nutrition:markedAsLogged' : 'nutrition:markedAsSkipped')}
        onPress={() => navigate(Routes.EatNavigator, { screen: Routes.Meal, params: { mealId: id } })}
        testID="button_goToMeals"
      />
    );
  };
  return (
    <>
      <SectionHeader title={t('recentMeals')} />
      <CellWrapper
        data={meals}
        renderCell={renderMeal}
        keyExtractor={({ id }) => String(id)}
        childrenWithDividor
      >
        <MenuListItem title={t('showMore')} onPress={openMealPlan} testID="button_goToMealPlan" />
      </CellWrapper>
    </>
  );
}

const openMealPlan = createLink(Routes.HomeNavigator, { screen: Routes.EatTab });
