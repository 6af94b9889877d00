import { useDispatch, useSelector } from 'react-redux';
import { IconWarning } from '@/components/icons';
import { LevelChangeTrigger } from '@/constants/plan';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { getScreenKey, goBack } from '@/navigation/navigationService';
import { getWorkoutLevelName } from '../getWorkoutLevelName';
import { useBusySheet } from '../useBusySheet';

/** Asks whether the plan is to change to a level, and changes it. */
export function useLevelSwitch(level: number) {
  const t = useText('workoutsFullPlan');
  const dispatch = useDispatch();
  const group = useSelector(selectors.user.getTrainingPlanGroup);
  const openSheet = useBusySheet(useSelector(selectors.ui.getOnSync.workouts).loading);

  return () => {
    const screen = getScreenKey();
    const levelName = getWorkoutLevelName(level, group);
    const sheet = openSheet({
      icon: IconWarning,
      iconColor: 'primary75',
      title: 'workoutsFullPlan:switchLevel',
      body: 'workoutsFullPlan:biWeeklyPlanChanged',
      bodyArguments: { name: t(levelName ?? 'workoutsView:runningPlan'), level: level + 1 },
      caption: 'workoutsFullPlan:changeExplanation',
      translateCaption: true,
      buttonLabel: 'workoutsFullPlan:stayOnCurrentLevel',
      secondaryButtonLabel: 'workoutsFullPlan:switchPlanToLevel',
      secondaryButtonLabelArguments: { level: level + 1 },
      closeOnSecondary: false,
      secondaryButtonCallbackOrActions: () =>
        dispatch(actions.workoutsPlan.changeLevel(level, LevelChangeTrigger.MANUAL, leave)),
    });
    /** Whoever has closed the sheet meanwhile goes on looking at the levels. */
    const leave = (isChanged: boolean) => {
      if (!isChanged || !sheet.isOpen()) return;
      sheet.close();
      if (getScreenKey() === screen) goBack();
    };
  };
}
