import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CellWrapper, IconSources, MenuListItem, type PaginatedPageProps, Text } from '@/components';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useToday } from '@/hooks/useToday';
import { useText } from '@/locales';
import { addDaysToFormated, toTarvoDate } from '@/utils/dates';
import { formatWithLocale } from '@/utils/dateTexts';
import { getDayWeekTotalIndex } from '@/utils/plan/planPosition';
import { DayWeekSelector } from './DayWeekSelector';
import { MealActionCard } from './MealActionCard';

interface MealPlanProps extends PaginatedPageProps {
  onOpenSources: () => void;
}

/** The meals of a day, today's at first, and the way to the other days of the plan. */
export function MealPlan({ onOpenSources }: MealPlanProps) {
  const t = useText('knowledge');
  const hasPlan = useSelector(selectors.nutrition.getMeals) !== undefined;
  const [selectedIndex, selectDay] = useSelectedDay();
  const getMeals = useMemo(() => selectors.nutrition.getMealsWithDayIndex(selectedIndex), [selectedIndex]);
  const meals = useSelector(getMeals);
  if (!hasPlan) return null;
  return (
    <View style={styles.page}>
      <DayWeekSelector selectedIndex={selectedIndex} onSelectIndex={selectDay} />
      <DayTitle dayIndex={selectedIndex} />
      {meals.map((meal) => (
        <MealActionCard key={meal.id} meal={meal} />
      ))}
      <CellWrapper>
        <MenuListItem
          icon={IconSources}
          iconColor="grey100"
          title={t('sources')}
          onPress={onOpenSources}
          testID="button_sources"
        />
      </CellWrapper>
    </View>
  );
}

/** The day of the plan that is shown. When a new day begins, that is shown. */
function useSelectedDay() {
  const dispatch = useDispatch();
  const currentDay = useSelector(selectors.nutrition.getCurrentDay);
  const [choice, setChoice] = useState({ index: getDayWeekTotalIndex(currentDay), madeOn: currentDay });
  const isOld = choice.madeOn !== currentDay;
  if (isOld) setChoice({ index: getDayWeekTotalIndex(currentDay), madeOn: currentDay });

  const today = useToday();
  const { dateTag } = currentDay;
  useEffect(() => {
    // Somebody may still have this page open after midnight.
    if (dateTag && dateTag !== today) dispatch(actions.nutrition.refreshDay());
  }, [dateTag, today, dispatch]);
  const selectDay = useCallback((index: number) => setChoice({ index, madeOn: currentDay }), [currentDay]);
  return [choice.index, selectDay] as const;
}

function DayTitle({ dayIndex }: { dayIndex: number }) {
  const t = useText('dates');
  const fetchDate = useSelector(selectors.nutrition.getFetchDate);
  const { dateTag } = useSelector(selectors.nutrition.getCurrentDay);
  if (!fetchDate) return null;
  const date = addDaysToFormated(fetchDate, dayIndex);
  const weekday = formatWithLocale(date, 'EEEE');
  return (
    <View style={styles.title}>
      <Text type="text_L_Em" role="heading" aria-level={2}>
        {toTarvoDate(date) === dateTag ? `${t('today')}  •  ${weekday}` : weekday}
      </Text>
      <Text type="text_S" colorKey="grey75">
        {formatWithLocale(date, 'MMMM dd, yyyy')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingTop: 16, paddingBottom: 32 },
  title: { gap: 4, paddingTop: 8, paddingHorizontal: 16 },
});
