import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { WorkoutCoundown } from '@/components';
import { useSwitch } from '@/components/motion/useSwitch';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { BeneathDialogs } from '@/overlays/ModalLayer';
import { theme } from '@/theme/theme';
import { ExerciseQueue } from './ExerciseQueue';
import { LockedWorkoutOverlay } from './LockedWorkoutOverlay';
import { LongTapToast, type LongTapToastHandle } from './LongTapToast';
import { PauseLayer } from './PauseLayer';
import { OPTIONAL_RUN_PADDING, TREADMILL_DISPLAY_HEIGHT, WORKOUT_DISPLAY_HEIGHT } from './playerLayout';
import { useWorkoutEnd } from './useWorkoutEnd';
import { useWorkoutFlow } from './useWorkoutFlow';
import { WorkoutControlBar } from './WorkoutControlBar';
import { WorkoutDisplay } from './WorkoutDisplay';

/** The player of a guided workout, from its count-in to its end. */
export function PlanTrainingView() {
  const dispatch = useDispatch();
  useWorkoutFlow();
  const { started, paused } = useSelector(selectors.workouts.getWorkoutStatus);
  // During the count-in, the player already looks as if the workout ran. Otherwise, a pause would show after "Go!".
  const [hasBegun, setHasBegun] = useState(started);
  if (started && !hasBegun) setHasBegun(true);
  const isStanding = paused || (hasBegun && !started);
  const pause = useSwitch(isStanding);
  // The back button never leaves a workout, because a wet thumb may touch it by accident. The workout is only paused.
  useBackHandler(Routes.PlanTraining, () => {
    if (started) dispatch(actions.workouts.setPaused(true));
  });

  const exercise = useSelector(selectors.workouts.getCurrentExercise);
  const useTreadmill = useSelector(selectors.user.getUseTreadmill);
  const hasTimeOnly = useTreadmill && !exercise?.video;
  const displaySize = hasTimeOnly ? TREADMILL_DISPLAY_HEIGHT : WORKOUT_DISPLAY_HEIGHT;

  const { dialog, end, leave, start } = useWorkoutEnd();
  const hint = useRef<LongTapToastHandle>(null);
  const showHint = useCallback(() => hint.current?.open(), []);
  return (
    <View style={styles.screen}>
      <WorkoutCoundown>
        <BeneathDialogs>
          <WorkoutDisplay displaySize={displaySize} pause={pause} onLeave={leave} />
          <PauseLayer displaySize={displaySize} isStanding={isStanding} pause={pause} />
          {/* Before the exercises, so that a keyboard reaches the pause without passing all of them. */}
          <WorkoutControlBar
            displaySize={displaySize + (exercise?.unlimited ? OPTIONAL_RUN_PADDING : 0)}
            isStanding={isStanding}
            pause={pause}
            onStart={start}
            onEnd={end}
          />
          <ExerciseQueue
            displaySize={displaySize}
            isStanding={isStanding}
            pause={pause}
            onShortPress={showHint}
          />
          <LongTapToast ref={hint} />
        </BeneathDialogs>
        <LockedWorkoutOverlay displaySize={displaySize} />
        {dialog}
      </WorkoutCoundown>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: theme.colors.grey5 },
});
