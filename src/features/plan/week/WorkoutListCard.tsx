import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  Badge,
  BadgeColors,
  BadgeSizes,
  BadgeTypes,
  Icon,
  IconCheckmark,
  IconChevronRight,
  PressableVibration,
  Text,
} from '@/components';
import { joinLabels } from '@/components/listItems/joinLabels';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { CardType } from '@/constants/plan';
import { lokalisedDateFormats } from '@/constants/user';
import { ActivityTypes, WorkoutDayTypes, WorkoutStatus } from '@/constants/workout';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { IntroducableInfoTile } from '@/overlays/IntroducableInfoTile';
import type { PlanDay } from '@/records/plan';
import { isSmallScreen } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { getDayLabelFromFetchAndIndex } from '@/utils/dateTexts';
import { formatDurationFromSeconds } from '@/utils/durations';
import { getWorkoutIndex } from '@/utils/plan/getWorkoutIndex';
import { isWorkoutDone } from '@/utils/plan/isWorkoutDone';
import { keepTogether } from '@/utils/texts';
import { getCardType } from './getCardType';

interface WorkoutListCardProps {
  workout: PlanDay;
  /** Without it the row can't be pressed; nor can a day of rest. */
  onPress?: (workout: PlanDay) => void;
  /** Tells once what the assessment run is for. */
  withAssessmentExplainer?: boolean;
  /** Its place in the list. */
  index: number;
}

/** One day of the plan, as a row. */
export const WorkoutListCard = memo(function WorkoutListCard({
  workout,
  onPress,
  withAssessmentExplainer = false,
  index,
}: WorkoutListCardProps) {
  const t = useText('workoutsView');
  const { day, isToday } = usePlace(workout);
  const { type, duration, status } = workout;
  const isRest = type === WorkoutDayTypes.REST;
  const isOptional = type === WorkoutDayTypes.UPSELL;
  const isAssessment = workout.activityType === ActivityTypes.ASSESSMENT_RUN;
  const isDone = isWorkoutDone(workout);
  const title = (isRest || isOptional || isAssessment ? workout.title : workout.name) ?? '';
  const length = duration && !isRest ? formatDurationFromSeconds(duration) : '';
  const badge = isOptional && (
    <Badge
      label={t('optional')}
      size={BadgeSizes.SMALL}
      type={BadgeTypes.SECONDARY}
      color={BadgeColors.BLACK}
      style={styles.badge}
    />
  );
  const place = `week_${(workout.week ?? 1) - 1}_day_${index}`;
  return (
    <>
      <PressableVibration
        aria-label={joinLabels(
          isToday ? t('dates:today') : undefined,
          day,
          title,
          length,
          isOptional ? t('optional') : undefined,
          isDone ? t('runView:completed') : undefined,
        )}
        disabled={isRest || !onPress}
        onPress={() => onPress?.(workout)}
        testID={`button_goToWorkout_${isAssessment ? 'assessment' : place}`}
        style={styles.row}
      >
        <View style={[styles.circle, isToday && styles.today]}>
          <Text type="text_S_Em" colorKey={isToday ? 'grey0' : 'grey75'}>
            {day.charAt(0)}
          </Text>
        </View>
        <View style={styles.texts}>
          <Text type={isToday ? 'text_M_Em' : 'text_M'}>{title}</Text>
          <Text type="label_M" colorKey="grey75">
            {length ? `${day} • ${keepTogether(length)}` : day}
          </Text>
          {isSmallScreen && badge}
        </View>
        {!isSmallScreen && badge}
        {(!isRest || status !== WorkoutStatus.PENDING) && (
          <Icon
            icon={isDone ? IconCheckmark : IconChevronRight}
            color={isDone ? 'primary75' : 'grey50'}
            edge="right"
            testID={`workout_status_icon_${(workout.day ?? 1) - 1}_${status}`}
          />
        )}
      </PressableVibration>
      {withAssessmentExplainer && isAssessment && (
        <IntroducableInfoTile
          introducedKey={IntroducedKeys.ASSESSMENT_EXPLAINER}
          content={explainer}
          frameStyle={styles.explainer}
        />
      )}
    </>
  );
});

/** The weekday of a day of the plan, and whether it has come. */
function usePlace(workout: PlanDay) {
  const startDay = useSelector(selectors.workoutsPlan.getFetchDate);
  const locale = useSelector(selectors.user.getLocale);
  // Called only to draw the row again on a new day.
  useSelector(selectors.workoutsPlan.getCurrentDay);
  const offset = getWorkoutIndex(workout);
  return {
    day: getDayLabelFromFetchAndIndex(startDay, offset, lokalisedDateFormats[locale].weekDay),
    isToday: startDay !== undefined && getCardType(startDay, offset) === CardType.TODAY,
  };
}

const explainer = {
  body: 'workoutsFullPlan:assessmentRunInNeeded',
  buttons: [{ label: 'workoutsFullPlan:gotIt' }],
};

const circleSize = 32;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
  circle: {
    width: circleSize,
    height: circleSize,
    borderRadius: circleSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.nbackground,
  },
  today: { backgroundColor: theme.colors.primary75 },
  texts: { flex: 1, gap: 2 },
  badge: isSmallScreen ? { marginTop: 4, alignSelf: 'flex-start' } : {},
  explainer: { backgroundColor: theme.colors.nbackground },
});
