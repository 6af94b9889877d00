import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button, Text } from '@/components';
import { DAYS_IN_WEEK } from '@/constants/plan';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { BottomModal } from '@/overlays/BottomModal';
import { addDaysToTarvoDate } from '@/utils/dates';
import { listPickableDays } from './listPickableDays';
import { ReschedulePickerItem } from './ReschedulePickerItem';

/**
 * Asks on which days of the selected week to train. The sheet is closed by the workflow, once the server has moved the
 * workouts.
 */
export function ReschedulePicker() {
  const trainingDays = useSelector(selectors.workoutsPlan.getRescheduledDaysByWeek);
  useClosingWithWeek();
  // If the sheet was closed and opened again while the server moved the workouts, the choice begins anew with their new
  // days.
  return <DayPicker key={trainingDays.join()} trainingDays={trainingDays} />;
}

/**
 * On a new day the plan turns back to the present week. A choice that was made for another week must not move its
 * workouts.
 */
function useClosingWithWeek() {
  const week = useSelector(findStartOfWeek);
  const [opened] = useState(() => ({ week, sheet: BottomModal.current() }));
  useEffect(() => {
    if (week !== opened.week) opened.sheet.close();
  }, [week, opened]);
}

/** The date tells the weeks apart: their places change when the next plan begins. A past week has none. */
function findStartOfWeek(state: RootState) {
  const week = selectors.workoutsPlan.getSelectedWeek(state);
  const isPast = week < selectors.workoutsPlan.getCurrentDay(state).week;
  return isPast
    ? undefined
    : addDaysToTarvoDate(selectors.workoutsPlan.getFetchDate(state), week * DAYS_IN_WEEK);
}

function DayPicker({ trainingDays }: { trainingDays: readonly number[] }) {
  const t = useText('workoutsView');
  const dispatch = useDispatch();
  const weeks = useSelector(selectors.workoutsPlan.getCurrentAndFuturePlan);
  const selectedWeek = useSelector(selectors.workoutsPlan.getSelectedWeek);
  const startDay = useSelector(selectors.workoutsPlan.getFetchDate);
  const { loading } = useSelector(selectors.ui.getOnSync.reschedule);
  const [chosen, setChosen] = useState(trainingDays);

  const toggle = (day: number) => {
    if (chosen.includes(day)) setChosen(chosen.filter((one) => one !== day));
    else if (chosen.length < trainingDays.length) setChosen([...chosen, day]);
  };
  return (
    <View style={styles.content}>
      <Text type="title_S" center role="heading" aria-level={1}>
        {t('adjustSchedule')}
      </Text>
      <Text colorKey="grey75" center>
        {t('pickDays', { count: trainingDays.length, days: trainingDays.length })}
      </Text>
      <View style={styles.choice}>
        <View style={styles.days}>
          {listPickableDays(weeks?.[selectedWeek], startDay).map((day) => (
            <ReschedulePickerItem
              key={day.value}
              day={day}
              selected={chosen.includes(day.value)}
              disabled={loading}
              onPress={toggle}
            />
          ))}
        </View>
        <Button
          label={t('rescheduleWeek')}
          disabled={chosen.length !== trainingDays.length}
          isLoading={loading}
          onPress={() => dispatch(actions.workoutsPlan.rescheduleWeek([...chosen].sort()))}
          testID="button_rescheduleWeek"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16 },
  choice: { gap: 24, marginTop: 8 },
  days: { flexDirection: 'row', justifyContent: 'space-between' },
});
