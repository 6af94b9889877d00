import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { HOME_WRAPPER_SAFE_AREA, HomeTabWrapper } from '@/components';
import { selectors } from '@/core/selectors';
import { useMLAssessmentOffer } from '@/features/assessment/useMLAssessmentOffer';
import { FirstRun } from '@/features/plan/firstRun/FirstRun';
import { PreparingPlan } from '@/features/plan/PreparingPlan';
import { Plan } from '@/features/plan/week/Plan';
import { StreakWidget } from '@/features/streaks/StreakWidget';
import { useText } from '@/locales';
import { MLAssessmentCard } from './MLAssessmentCard';
import { NotificationsButton } from './NotificationsButton';

/** The Plan tab: the training plan, or the first run that comes before it. */
export function PlanView() {
  const t = useText('workoutsView');
  const { loading } = useSelector(selectors.ui.getOnSync.workouts);
  const scrollValue = useSharedValue(0);
  return (
    <HomeTabWrapper
      title={t('plan')}
      RightAccessory={NotificationsButton}
      isLoading={loading}
      scrollValue={scrollValue}
    >
      <View style={styles.tab}>
        <StreakWidget />
        <PlanWrapper />
      </View>
    </HomeTabWrapper>
  );
}

function PlanWrapper() {
  const isFirstRunCompleted = useSelector(selectors.user.isFirstRunCompleted);
  const isPreparing = useSelector(selectors.workoutsPlan.isPreparingPlan);
  const isAssessmentDue = useMLAssessmentOffer();
  if (isFirstRunCompleted) return isPreparing ? <PreparingPlan /> : <Plan />;
  return <View style={styles.firstRun}>{isAssessmentDue ? <MLAssessmentCard /> : <FirstRun />}</View>;
}

const styles = StyleSheet.create({
  tab: { minHeight: HOME_WRAPPER_SAFE_AREA },
  firstRun: { flexGrow: 1, justifyContent: 'center' },
});
