import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { IconWarning } from '@/components/icons';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import type { TextKey } from '@/locales';
import { BottomModal } from '@/overlays/BottomModal';
import type { PlanDay } from '@/records/plan';
import { selectMayHaveRunThisWeek } from './selectMayHaveRunThisWeek';

interface Reminder {
  title: TextKey;
  body: TextKey;
  buttonLabel: TextKey;
}

const backOnTrack: Reminder = {
  title: 'planView:backOnTrack',
  body: 'planView:noticedYouHaveBeenInactive',
  buttonLabel: 'planView:startMyNextActivity',
};
const assessmentDue: Reminder = {
  title: 'planView:readyToCheck',
  body: 'planView:completeYourEndOfPlanAssessment',
  buttonLabel: 'planView:letsDoIt',
};

/**
 * Reminds of a week without a run, and of an open assessment on the plan's last day. It does so once a day, never
 * during a run and not before the questions that the app asks at its start.
 */
export function useSkippedWorkouts(openWorkout: (day: PlanDay) => void) {
  const dispatch = useDispatch();
  const { showWorkoutReminderModal, nextWorkout } = useSelector(
    selectors.workoutsPlan.getShouldShowWorkoutReminderPrompt,
  );
  const { showAssessmentReminderModal, assessmentWorkout } = useSelector(
    selectors.workoutsPlan.getShouldShowAssessmentReminderPrompt,
  );
  const mayHaveRun = useSelector(selectMayHaveRunThisWeek);
  const { dateTag } = useSelector(selectors.workoutsPlan.getCurrentDay);
  const isPlanInFront = useIsFocused();
  const isRunning = useSelector(selectors.run.getSuspendInterruptions);
  const isAsked = useSelector(selectors.app.isInDialogSetup);

  const remind = useLatestCallback((reminder: Reminder, workout?: PlanDay) => {
    if (!workout) return;
    BottomModal.open({
      ...reminder,
      icon: IconWarning,
      iconColor: 'primary75',
      buttonCallback: () => openWorkout(workout),
      secondaryButtonLabel: 'planView:maybeLater',
    });
    dispatch(actions.workoutsPlan.setSkippedWorkoutReminderDate(dateTag));
  });

  const mayRemind = !isRunning && !isAsked;
  const isWorkoutDue = showWorkoutReminderModal && !mayHaveRun && isPlanInFront && mayRemind;
  const isAssessmentDue = showAssessmentReminderModal && mayRemind;
  // Where both are due, the second takes the place of the first.
  useEffect(() => {
    if (isWorkoutDue) remind(backOnTrack, nextWorkout);
  }, [isWorkoutDue, nextWorkout, remind]);
  useEffect(() => {
    if (isAssessmentDue) remind(assessmentDue, assessmentWorkout);
  }, [isAssessmentDue, assessmentWorkout, remind]);
}
