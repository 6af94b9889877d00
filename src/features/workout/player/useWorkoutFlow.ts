import { useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useForeground } from '@/hooks/useForeground';
import { useScreenOn } from '@/hooks/useScreenOn';
import { useSecondsTimer } from '@/hooks/useSecondsTimer';
import { vibrate } from '@/platform/haptics';
import { exerciseNeedsSprint } from '../exerciseNeedsSprint';

const introductionMs = 2000;

/**
 * What a running workout needs while somebody looks at it: the clock ticks, the introduction of an exercise ends, and
 * the way is measured as long as the exercise goes on. In a pocket the workflows see to all of it.
 */
export function useWorkoutFlow() {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const { started, paused, transitioning, stopped } = useSelector(selectors.workouts.getWorkoutStatus);
  const { section, index } = useSelector(selectors.workouts.getCurrentWorkoutStage);
  const isOver = useSelector(selectors.workouts.isWorkoutEnded);
  const isRunning = started && !paused;
  const isForeground = useForeground();

  const isTracked = useSelector(isWayTracked);
  // Behind its lock screen, an iPhone only lets an app go on that follows the location. Without that, clock and coach
  // would stand still, so the screen is kept on.
  useScreenOn(isRunning && !isOver && isForeground && !isTracked);

  useSecondsTimer(stopped || isOver || !isForeground, () => dispatch(actions.workouts.incrementTimer()));

  const isIntroduced = transitioning && !isOver;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each exercise has an introduction of its own.
  useEffect(() => {
    if (!isIntroduced) return;
    const timer = setTimeout(() => dispatch(actions.workouts.setTransitioning(false)), introductionMs);
    return () => clearTimeout(timer);
  }, [isIntroduced, section, index, dispatch]);

  const wasIntroduced = useRef(false);
  useEffect(() => {
    // The phone vibrates when the exercise begins.
    if (wasIntroduced.current && !transitioning && isRunning) vibrate('notificationSuccess');
    wasIntroduced.current = transitioning;
  }, [transitioning, isRunning]);

  useEffect(() => {
    const exercise = selectors.workouts.getCurrentExercise(getState());
    if (transitioning || !exercise || !exerciseNeedsSprint(exercise)) return;
    dispatch(isRunning ? actions.location.resumeTracking() : actions.location.pauseTracking());
  }, [transitioning, isRunning, getState, dispatch]);
}

const isWayTracked = (state: RootState) =>
  !selectors.workouts.isAddOn(state) &&
  selectors.permissions.isAnyLocationGranted(state) &&
  !selectors.user.getUseTreadmill(state);
