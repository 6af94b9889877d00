import { useSharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { useFeatureToggle } from '@/analytics/useFeatureToggle';
import { CellWrapper, HomeTabWrapper, IconChat, MenuListItem, MissingCard, Spacer } from '@/components';
import { config } from '@/config/config';
import { GrowthbookFeatureKeys } from '@/constants/features';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { GoalProgressWidget } from '@/features/history/goals/GoalProgressWidget';
import { StreaksGameWidget } from '@/features/history/StreaksGameWidget';
import { useText } from '@/locales';
import { Routes } from '@/navigation/routes';
import { theme } from '@/theme/theme';
import { RecentMeals } from './RecentMeals';
import { RecentTrophies } from './RecentTrophies';
import { RecentWorkouts } from './RecentWorkouts';
import { RunningPlanCard } from './RunningPlanCard';
import { SettingsButton } from './SettingsButton';
import { WeightProgress } from './WeightProgress';

/** The Me tab: what the person has done and reached. */
export function ProfileView() {
  const t = useText('account');
  const dispatch = useDispatch();
  const scrollValue = useSharedValue(0);
  const hasGoal = Boolean(useFeatureToggle(GrowthbookFeatureKeys.GOAL_PROGRESS));
  const hasProfile = useSelector(selectors.user.getCode) !== undefined;
  const isProfileDue = useSelector(selectors.ui.getOnSync.userRefresh).loading;
  return (
    <HomeTabWrapper
      title={t('me')}
      RightAccessory={SettingsButton}
      isLoading={isProfileDue && !hasProfile}
      scrollValue={scrollValue}
    >
      {hasProfile ? (
        <>
          <RunningPlanCard />
          <StreaksGameWidget />
          {hasGoal ? <GoalProgressWidget /> : <WeightProgress />}
        </>
      ) : (
        <MissingCard
          text="unexpected_info"
          isLoading={isProfileDue}
          onRetry={() => dispatch(actions.app.refreshHome([Routes.MeTab]))}
        />
      )}
      <RecentWorkouts />
      <RecentMeals />
      <RecentTrophies />
      <CoachCard />
      <Spacer h={theme.footerSmall} />
    </HomeTabWrapper>
  );
}

/** Opens an e-mail to the coach. */
function CoachCard() {
  const t = useText('account');
  const dispatch = useDispatch();
  const write = () => {
    dispatch(actions.app.openEmail(config.COACH_EMAIL, 'Consultation'));
    Analytics.maybeLogCustomEvent(AnalyticsEvents.ACCOUNT_CONSULT_COACH);
  };
  return (
    <>
      <Spacer h={32} />
      <CellWrapper>
        <MenuListItem
          icon={IconChat}
          iconColor="grey100"
          title={t('consultWithCoach')}
          onPress={write}
          testID="button_consultWithCoach"
        />
      </CellWrapper>
    </>
  );
}
