import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button, Text } from '@/components';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { listPickableDays } from './listPickableDays';
import { ReschedulePickerItem } from './ReschedulePickerItem';

/**
 * Asks on which days of the selected week to train. The sheet is closed by the workflow, once the server has moved the
 * workouts.
 */
export function ReschedulePicker() {
  const trainingDays = useSelector(selectors.workoutsPlan.getRescheduledDaysByWeek);
  const selectedWeek = useSelector(selectors.workoutsPlan.getSelectedWeek);
  // The choice begins anew when the server has moved the workouts, and when a new day turns the plan to another week.
  return <DayPicker key={[selectedWeek, ...trainingDays].join()} trainingDays={trainingDays} />;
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
