import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { HOME_WRAPPER_SAFE_AREA, HomeTabWrapper, TDLSeparator } from '@/components';
import { PermissionIds } from '@/constants/permissions';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { WorkoutRestrictionsBanner } from '@/features/workout/WorkoutRestrictionsBanner';
import { useText } from '@/locales';
import { FreeRunCard } from './FreeRunCard';
import { NotificationsButton } from './NotificationsButton';
import { RunningModeMap } from './RunningModeMap';

/** Where the day's run begins. */
export function RunView() {
  const t = useText('runView');
  const isFirstRunCompleted = useSelector(selectors.user.isFirstRunCompleted);
  const isRestricted = useSelector(selectors.workouts.isWorkoutRestricted);
  useLocationQuestion();
  return (
    <HomeTabWrapper title={t('run')} RightAccessory={NotificationsButton} scrollEnabled={false}>
      <View style={styles.tab}>
        <RunningModeMap />
        <TDLSeparator />
        {isRestricted ? <WorkoutRestrictionsBanner /> : isFirstRunCompleted && <FreeRunCard />}
      </View>
    </HomeTabWrapper>
  );
}

/** Asks for the permission as long as it is missing and needed: each time that the tab is opened. */
function useLocationQuestion() {
  const { getState, dispatch } = useStore<RootState>();
  const isFocused = useIsFocused();
  const canAsk = useSelector(selectors.workoutsPlan.canShowPermissionDialogsInRun);
  const useTreadmill = useSelector(selectors.user.getUseTreadmill);
  const isDue = isFocused && canAsk && !useTreadmill;
  useEffect(() => {
    // Read here, because a refusal is no reason to ask again.
    if (!isDue || selectors.permissions.isLocationGranted(getState())) return;
    dispatch(actions.permissions.checkAndRequest([PermissionIds.LOCATION]));
  }, [isDue, getState, dispatch]);
}

const styles = StyleSheet.create({ tab: { height: HOME_WRAPPER_SAFE_AREA } });
