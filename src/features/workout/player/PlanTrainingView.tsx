import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { WorkoutCoundown } from '@/components';
import { useSwitch } from '@/components/motion/useSwitch';
import { ActivityTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { Dialog, type DialogHandle } from '@/overlays/Dialog';
import type { DialogOptions } from '@/overlays/GlobalDialog';
import { theme } from '@/theme/theme';
import { ExerciseQueue } from './ExerciseQueue';
import { LockedWorkoutOverlay } from './LockedWorkoutOverlay';
import { LongTapToast, type LongTapToastHandle } from './LongTapToast';
import { PauseLayer } from './PauseLayer';
import { OPTIONAL_RUN_PADDING, TREADMILL_DISPLAY_HEIGHT, WORKOUT_DISPLAY_HEIGHT } from './playerLayout';
import { useWorkoutFlow } from './useWorkoutFlow';
import { WorkoutControlBar } from './WorkoutControlBar';
import { WorkoutDisplay } from './WorkoutDisplay';

const { finishWorkout, setPaused, setStarted } = actions.workouts;

/** The player of a guided workout, from its count-in to its end. */
export function PlanTrainingView() {
  useWorkoutFlow();
  const { started, paused } = useSelector(selectors.workouts.getWorkoutStatus);
  const pause = useSwitch(paused || !started);
  // A wet thumb finds the back button, too: it never leaves a workout.
  useBackHandler(Routes.PlanTraining, () => {
    if (started) dispatch(setPaused(true));
  });

  const exercise = useSelector(selectors.workouts.getCurrentExercise);
  const useTreadmill = useSelector(selectors.user.getUseTreadmill);
  const hasTimeOnly = useTreadmill && !exercise?.video;
  const displaySize = hasTimeOnly ? TREADMILL_DISPLAY_HEIGHT : WORKOUT_DISPLAY_HEIGHT;

  const { dialog, end, leave } = useEnd();
  const hint = useRef<LongTapToastHandle>(null);
  const showHint = useCallback(() => hint.current?.open(), []);
  return (
    <View style={styles.screen}>
      <WorkoutDisplay displaySize={displaySize} pause={pause} onLeave={leave} />
      <PauseLayer displaySize={displaySize} pause={pause} />
      {/* Before the exercises, so that a keyboard reaches the pause without passing all of them. */}
      <WorkoutControlBar
        displaySize={displaySize + (exercise?.unlimited ? OPTIONAL_RUN_PADDING : 0)}
        pause={pause}
        onStart={start}
        onEnd={end}
      />
      <ExerciseQueue displaySize={displaySize} pause={pause} onShortPress={showHint} />
      <LongTapToast ref={hint} />
      <LockedWorkoutOverlay displaySize={displaySize} />
      {dialog}
      <WorkoutCoundown />
    </View>
  );
}

/** Goes on after a pause, and begins a section. */
function start() {
  dispatch(setPaused(false));
  dispatch(setStarted(true));
}

/** The end button follows a pause and ends a workout at once; what a running thumb may have touched asks first. */
function useEnd() {
  const isAddOn =
    useSelector(selectors.workouts.getCurrentWorkout)?.activityType === ActivityTypes.WORKOUT_UPSELL;
  const dialog = useRef<DialogHandle>(null);
  const [options, setOptions] = useState<DialogOptions>({});

  const ask = (bodyKey: string, actionLabelKey: string, onPress: ReturnType<typeof finishWorkout>) => {
    dispatch(setPaused(true));
    setOptions({
      content: {
        titleKey: 'workoutsView:doYouReallyWantEndNow',
        bodyKey,
        actionLabelKey,
        closeLabelKey: 'workoutsView:resume',
      },
      onPress,
      onCancel: start,
    });
    dialog.current?.open();
  };
  const askAboutRest = 'workoutsView:notAllExercisesFinished';

  const leave = useLatestCallback(() => {
    /** An add-on workout that is left leaves nothing behind. */
    if (isAddOn)
      ask(
        'workoutsView:allOfYourProgressDissap',
        'workoutsView:endWorkout',
        finishWorkout(true, true, false),
      );
    else ask(askAboutRest, 'workoutsView:endWorkout', finishWorkout());
  });
  const end = useLatestCallback((reachedThreshold: boolean) => {
    if (!isAddOn) {
      dispatch(setPaused(true));
      dispatch(finishWorkout());
    } else if (reachedThreshold) ask(askAboutRest, 'workoutsView:completeWorkout', finishWorkout());
    else leave();
  });
  return { dialog: <Dialog ref={dialog} {...options} />, end, leave };
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: theme.colors.grey5 },
});
