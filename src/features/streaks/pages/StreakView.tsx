import { type ComponentProps, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { PaginatedContainer, type PaginatedContainerHandle } from '@/components';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { useParams } from '@/navigation/useParams';
import { height } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { getStreakGoals } from '../getStreakGoals';
import { CurrentStreak } from './CurrentStreak';
import { FirstRunCongrats } from './FirstRunCongrats';
import { GoalPicker } from './GoalPicker';
import { PageFooter } from './PageFooter';
import { StreakOffer } from './StreakOffer';
import { StreakReachedTrophy } from './StreakReachedTrophy';

/** The streak that a run has made longer, the trophy for a goal that it has reached, and the next goal. */
export function StreakView() {
  const t = useText('streaks');
  const dispatch = useDispatch();
  const params = useParams<typeof Routes.Streak>();
  const { isFirstRun = false } = params;
  const { streak, goal, reachedGoal, rowEnd, offered, options } = useStreakAtOpening();
  const hasTrophy = isFirstRun || reachedGoal !== undefined;
  const pages = useRef<PaginatedContainerHandle>(null);
  const [page, setPage] = useState('streak');
  const [selectedGoal, setSelectedGoal] = useState(offered);
  useBackHandler(Routes.Streak);

  const moveOn = () => pages.current?.moveForwards();
  const leave = () => dispatch(actions.streaks.leaveStreaksFlow(params));
  const seePlan = () => {
    leave();
    navigate(Routes.HomeNavigator, { screen: Routes.PlanTab });
  };
  const leaveRow = () => {
    if (hasTrophy) Analytics.maybeLogCustomEvent(AnalyticsEvents.STREAK_FINISHED, { runCount: goal });
    if (hasTrophy || !goal) moveOn();
    else leave();
  };
  const shareTrophy = () => {
    navigate(Routes.StreakTrophyShare, { goal: reachedGoal, trophyType: 'trophy' });
    Analytics.maybeLogCustomEvent(AnalyticsEvents.MEDAL_BUTTON_SHARE, {
      runs: reachedGoal,
      trophy: 'trophy',
    });
  };
  const commit = () => {
    const end = isFirstRun ? () => pages.current?.focusOnKey('congrats') : leave;
    dispatch(actions.streaks.changeStreakGoal(selectedGoal, isFirstRun, end));
  };

  const footers: Partial<Record<string, ComponentProps<typeof PageFooter>>> = {
    streak: { primary: { label: t('common:continue'), onPress: leaveRow } },
    trophy: {
      secondary: { label: t('share'), onPress: shareTrophy },
      primary: { label: t('common:continue'), onPress: moveOn },
    },
    offer: {
      secondary: { label: t('imNotSure'), onPress: moveOn },
      primary: { label: t('yesICan'), onPress: commit },
    },
    picker: { primary: { label: t('commitToMyGoal'), onPress: commit } },
    congrats: { primary: { label: t('seeMyPlan'), onPress: seePlan } },
  };

  const footer = footers[page];

  return (
    <View style={styles.screen}>
      <PaginatedContainer ref={pages} onPageFocus={(key) => key && setPage(key)} pageStyle={styles.page}>
        <CurrentStreak pageKey="streak" streak={streak} goal={rowEnd} />
        {hasTrophy && <StreakReachedTrophy pageKey="trophy" goal={reachedGoal} />}
        <StreakOffer pageKey="offer" goal={offered} />
        <GoalPicker pageKey="picker" options={options} selected={selectedGoal} onSelect={setSelectedGoal} />
        {isFirstRun && <FirstRunCongrats pageKey="congrats" />}
      </PaginatedContainer>
      {footer && <PageFooter {...footer} />}
    </View>
  );
}

/**
 * The figures as they were when the pages opened. A new goal is stored while the pages slide away, and must not change
 * their texts.
 */
function useStreakAtOpening() {
  const { getState } = useStore<RootState>();
  const [values] = useState(() => {
    const state = getState();
    const streak = selectors.streaks.getCurrentStreak(state) || 1;
    const goal = selectors.streaks.getStreakGoal(state) || undefined;
    const workoutsPerWeek = selectors.user.getWorkoutsPerWeek(state);
    return {
      streak,
      goal,
      reachedGoal: goal && streak >= goal ? goal : undefined,
      rowEnd: goal ?? 2 * workoutsPerWeek,
      ...getStreakGoals(workoutsPerWeek, goal, streak),
    };
  });
  return values;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  page: { minHeight: height - theme.footer - 80 },
});
