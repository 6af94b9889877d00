import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { CustomBottomSheet, type CustomBottomSheetHandle, Text } from '@/components';
import { useText } from '@/locales';
import type { PlanDay } from '@/records/plan';

interface WorkoutDescriptionModalProps {
  ref: Ref<CustomBottomSheetHandle>;
  workout: PlanDay | undefined;
}

/** What a day's workout is good for. */
export function WorkoutDescriptionModal({ ref, workout }: WorkoutDescriptionModalProps) {
  const t = useText('workoutDescriptions');
  if (!workout?.description) return null;
  return (
    <CustomBottomSheet
      ref={ref}
      title={workout.name ?? workout.title}
      photo={workout.photo}
      footerLabel={t('workoutsInner:gotIt')}
    >
      <Text colorKey="grey75" style={styles.text}>
        {t.dynamic(workout.description)}
      </Text>
    </CustomBottomSheet>
  );
}

const styles = StyleSheet.create({ text: { marginTop: 8 } });
