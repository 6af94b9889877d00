import { useDispatch, useSelector } from 'react-redux';
import { IconWarning } from '@/components';
import { PermissionIds } from '@/constants/permissions';
import { ActivityTypes, WorkoutDayTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { BottomModal } from '@/overlays/BottomModal';
import { WorkoutPickerCard } from './WorkoutPickerCard';

/** Starts a run outside the plan. There may be questions first, but the run starts whatever the answers are. */
export function FreeRunCard() {
  const t = useText('runView');
  const dispatch = useDispatch();
  const today = useSelector(selectors.workoutsPlan.getTodaysWorkout);
  const isTodayCompleted = useSelector(selectors.workoutsPlan.isTodayCompleted);
  const useTreadmill = useSelector(selectors.user.getUseTreadmill);
  const { loading } = useSelector(selectors.ui.getOnSync.freeRun);

  const start = () => {
    const { LOCATION, LOCATION_ALWAYS, MOTION } = PermissionIds;
    // This asks for the location even if the person has just refused that on the tab: without it, the run would have no
    // distance.
    const permissions = useTreadmill ? [LOCATION_ALWAYS, MOTION] : [LOCATION, LOCATION_ALWAYS, MOTION];
    const ask = actions.permissions.checkAndRequest(permissions, actions.freeRun.start());
    dispatch(actions.freeRun.checkIfFreeRunAvailable(ask));
  };
  const handlePress = () => {
    dispatch(actions.workouts.handleActivityOpenedEvent({ activityType: ActivityTypes.FREE_RUN }));
    if (today?.type === WorkoutDayTypes.REST) askOnRestDay(start);
    else start();
  };
  return (
    <WorkoutPickerCard
      title={t('freeRun')}
      subtitle={t('tapToStart')}
      isHighlighted={isTodayCompleted}
      isBusy={loading}
      onPress={handlePress}
      testID="button_start_mainFreeRun"
      buttonTestID="button_startFreeRun"
    />
  );
}

const askOnRestDay = (start: () => void) =>
  BottomModal.open({
    icon: IconWarning,
    iconColor: 'primary75',
    title: 'runView:youAreInRecover',
    body: 'runView:itLooksLikeRecovery',
    buttonLabel: 'runView:stayRecovery',
    secondaryButtonLabel: 'runView:startWorkout',
    secondaryButtonCallbackOrActions: start,
  });
