import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { BOTTOM_TAB_BAR_HEIGHT, HOME_WRAPPER_SAFE_AREA, HomeTabWrapper, TDLSeparator } from '@/components';
import { selectors } from '@/core/selectors';
import { useMLAssessmentOffer } from '@/features/assessment/useMLAssessmentOffer';
import { StreakWidget } from '@/features/streaks/StreakWidget';
import { WorkoutRestrictionsBanner } from '@/features/workout/WorkoutRestrictionsBanner';
import { useText } from '@/locales';
import { AlertReach } from '@/overlays/AlertReach';
import { isSmallHeight } from '@/theme/screen';
import { FreeRunCard } from './FreeRunCard';
import { MLAssessmentCard } from './MLAssessmentCard';
import { NotificationsButton } from './NotificationsButton';
import { RunningModeMap } from './RunningModeMap';
import { TodayCard } from './TodayCard';
import { useLocationQuestion } from './useLocationQuestion';

/** The Run tab, where people start today's workout or a free run. */
export function RunView() {
  const t = useText('runView');
  const isFirstRunCompleted = useSelector(selectors.user.isFirstRunCompleted);
  const isAssessmentDue = useMLAssessmentOffer();
  useLocationQuestion(isAssessmentDue === false);
  const alertReach = useContext(AlertReach);
  const underAlert = alertReach && alertReach - BOTTOM_TAB_BAR_HEIGHT;
  return (
    // The map takes the room that the cards leave, so nothing has to scroll. The assessment has no map, and may be too
    // high for a low screen, so it can be scrolled.
    <HomeTabWrapper
      title={t('run')}
      RightAccessory={NotificationsButton}
      scrollEnabled={isAssessmentDue === true}
    >
      <View style={[isAssessmentDue ? styles.page : styles.tab, { paddingBottom: underAlert }]}>
        {/* A low screen has no room for both an alert and this card. */}
        {!(underAlert && isSmallHeight) && <StreakWidget />}
        {isAssessmentDue ? (
          <View style={styles.assessment}>
            <MLAssessmentCard />
          </View>
        ) : (
          <>
            <RunningModeMap />
            <TDLSeparator />
            <Cards withFreeRun={isFirstRunCompleted} />
          </>
        )}
      </View>
    </HomeTabWrapper>
  );
}

function Cards({ withFreeRun }: { withFreeRun: boolean }) {
  const isRestricted = useSelector(selectors.workouts.isWorkoutRestricted);
  if (isRestricted) return <WorkoutRestrictionsBanner />;
  return (
    <>
      <TodayCard />
      {withFreeRun && <FreeRunCard />}
    </>
  );
}

const styles = StyleSheet.create({
  tab: { height: HOME_WRAPPER_SAFE_AREA },
  page: { minHeight: HOME_WRAPPER_SAFE_AREA },
  assessment: { flexGrow: 1, justifyContent: 'center' },
});
