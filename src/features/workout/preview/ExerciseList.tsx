import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  CellFrame,
  CellWrapper,
  Column,
  ExpandingContainer,
  Icon,
  IconInfo,
  ImageListItem,
  Row,
  TDLSeparator,
  Text,
  Toggle,
} from '@/components';
import { PermissionIds } from '@/constants/permissions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import type { WorkoutExercise, WorkoutSection } from '@/records/plan';
import { formatDurationFromSeconds } from '@/utils/durations';
import { formatMetersDistance } from '@/utils/run/distances';

interface ExerciseListProps {
  section: WorkoutSection;
  name?: string;
  description?: string;
  /** Whether the runner wants to do this section. If not, its exercises are folded away. */
  isWanted?: boolean;
  /** Without it the section belongs to the workout in any case. */
  onToggle?: (isWanted: boolean) => void;
  onOpen: (exercise: WorkoutExercise) => void;
}

/** One round of a section's exercises. */
export function ExerciseList({
  section: { type, exercises, roundLength, reps = 1 },
  name = '',
  description,
  isWanted = true,
  onToggle,
  onOpen,
}: ExerciseListProps) {
  const t = useText('workoutsView');
  const describe = useMeasures();
  return (
    <CellFrame>
      <Row alignCenter style={styles.heading}>
        <Column flex={1} style={styles.texts}>
          <Text type="text_M_Em" role="heading" aria-level={2}>
            {name}
          </Text>
          {description && (
            <Text type="label_M" colorKey="grey75">
              {description}
            </Text>
          )}
        </Column>
        {onToggle && (
          <Toggle label={name} isActive={isWanted} onToggle={onToggle} testID={`button_toggle_${type}`} />
        )}
      </Row>
      <ExpandingContainer expanded={isWanted}>
        <TDLSeparator />
        <CellWrapper
          data={exercises.slice(0, roundLength)}
          renderCell={(exercise) => (
            <ImageListItem
              title={exercise.title}
              subtitle={describe(exercise)}
              source={exercise.photo}
              customTrail={<Icon icon={IconInfo} color="grey50" />}
              onPress={() => onOpen(exercise)}
              testID="button_exerciseExplainer"
            />
          )}
          withoutBackground
        />
        {reps > 1 && (
          <View>
            <TDLSeparator />
            <Text type="label_M_Em" colorKey="grey75" uppercase center style={styles.repeat}>
              {t('repeatTimes', { n: reps })}
            </Text>
          </View>
        )}
      </ExpandingContainer>
    </CellFrame>
  );
}

/**
 * How long or how far an exercise goes. On a treadmill, or if the location has been refused, a time takes the place of a
 * distance.
 */
function useMeasures() {
  const t = useText('workoutsView');
  const unitSystem = useSelector(selectors.user.getUnitSystem);
  const useTreadmill = useSelector(selectors.user.getUseTreadmill);
  const isRefused = useSelector(selectors.permissions.isPermissionRefused(PermissionIds.LOCATION));
  const isTimed = useTreadmill || isRefused;
  return ({ duration, fallbackDuration, distance, reps }: WorkoutExercise) => {
    const seconds = duration || (isTimed && fallbackDuration);
    if (seconds) return formatDurationFromSeconds(seconds);
    if (distance) return formatMetersDistance(distance, unitSystem);
    return reps ? `${reps} ${t('reps')}` : '';
  };
}

const styles = StyleSheet.create({
  heading: { gap: 16, padding: 16 },
  texts: { gap: 4 },
  repeat: { paddingVertical: 12, paddingHorizontal: 16 },
});
