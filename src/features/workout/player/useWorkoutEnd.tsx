import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { Dialog, type DialogHandle } from '@/overlays/Dialog';

const { finishWorkout, setPaused, setStarted } = actions.workouts;

/** What the dialog asks, and the action that follows a yes. */
const questions = {
  endNow: {
    body: 'workoutsView:notAllExercisesFinished',
    label: 'workoutsView:endWorkout',
    answer: finishWorkout(),
  },
  complete: {
    body: 'workoutsView:notAllExercisesFinished',
    label: 'workoutsView:completeWorkout',
    answer: finishWorkout(),
  },
  giveUp: {
    body: 'workoutsView:allOfYourProgressDissap',
    label: 'workoutsView:endWorkout',
    answer: finishWorkout(true, true, false),
  },
} as const;

/**
 * The two ways out of a workout. The end button comes after a pause, so a plan workout ends at once; the arrow at the
 * top can be touched while running, so it asks. An add-on workout is saved only if it has lasted, and always asks.
 */
export function useWorkoutEnd() {
  const dispatch = useDispatch();
  const isCompleted = useSelector(selectors.workouts.getCurrentWorkout)?.isCompleted;
  const isAddOn = useSelector(selectors.workouts.isAddOn);
  const isPaused = useSelector(selectors.workouts.getPaused);
  const isWaiting = isAddOn && isCompleted && !isPaused;
  useEffect(() => {
    // When an add-on workout is complete, it is saved, and then its screen closes. If that takes a while or fails, the
    // pause shows the end button, with which the save can be tried again.
    if (isWaiting) dispatch(setPaused(true));
  }, [isWaiting, dispatch]);

  const dialog = useRef<DialogHandle>(null);
  const [question, setQuestion] = useState<keyof typeof questions>('endNow');
  const ask = (newQuestion: keyof typeof questions) => {
    dispatch(setPaused(true));
    setQuestion(newQuestion);
    dialog.current?.open();
  };
  /** Goes on after a pause, and begins a section. */
  const start = useLatestCallback(() => {
    dispatch(setPaused(false));
    dispatch(setStarted(true));
  });
  const leave = useLatestCallback(() => ask(isAddOn ? 'giveUp' : 'endNow'));
  const end = useLatestCallback((reachedThreshold: boolean) => {
    if (isAddOn && !isCompleted) {
      ask(reachedThreshold ? 'complete' : 'giveUp');
      return;
    }
    dispatch(setPaused(true));
    dispatch(finishWorkout());
  });

  const { body, label, answer } = questions[question];
  const content = {
    titleKey: 'workoutsView:doYouReallyWantEndNow',
    bodyKey: body,
    actionLabelKey: label,
    closeLabelKey: 'workoutsView:resume',
  };
  return {
    start,
    leave,
    end,
    dialog: <Dialog ref={dialog} content={content} onPress={answer} onCancel={start} closeOnPrimaryPress />,
  };
}
