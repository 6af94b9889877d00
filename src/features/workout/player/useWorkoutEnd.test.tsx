// @vitest-environment happy-dom
import { act, type ComponentProps, useImperativeHandle } from 'react';
import { expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { fire } from '@/overlays/callbackOrActions';
import type { Dialog } from '@/overlays/Dialog';
import type { PlanDay } from '@/records/plan';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { createCurrentWorkout } from '../createCurrentWorkout';
import { useWorkoutEnd } from './useWorkoutEnd';

let dialog: ComponentProps<typeof Dialog> = {};
const open = vi.fn();
vi.mock('@/overlays/Dialog', () => ({
  Dialog: (props: ComponentProps<typeof Dialog>) => {
    useImperativeHandle(props.ref, () => ({ open, close: () => {}, isLeaving: () => false }));
    dialog = props;
    return null;
  },
}));

const day: PlanDay = {
  key: 'intervals',
  type: 'workout',
  status: 'pending',
  activityType: 'planRun',
  workouts: {
    workout: { type: 'workout', exercises: [{ id: 1, key: 'squats', type: 'exercise', title: 'Squats' }] },
  },
};
const addOn: PlanDay = { ...day, type: 'upsell', activityType: 'workoutUpsell' };

type Ways = ReturnType<typeof useWorkoutEnd>;
let ways: Ways;

function Player() {
  ways = useWorkoutEnd();
  return ways.dialog;
}

/** In the middle of a workout. */
async function openPlayer(workout: PlanDay) {
  open.mockClear();
  const store = startStore(function* () {});
  const choices = { useTreadmill: false, hasLocation: true, locale: 'en', voice: 'norvale' } as const;
  store.dispatch(actions.workouts.setCurrentWorkout(createCurrentWorkout(workout, choices)));
  store.dispatch(actions.workouts.setStarted(true));
  await drawScreen(store, <Player />);
  return { ...store, getEnds: () => store.dispatchedOf(actions.workouts.finishWorkout) };
}

const saved = actions.workouts.finishWorkout();
const dropped = actions.workouts.finishWorkout(true, true, false);

it.each([
  ['a plan workout by the arrow', day, ({ leave }: Ways) => leave(), 'notAllExercisesFinished', saved],
  ['an add-on that has lasted', addOn, ({ end }: Ways) => end(true), 'notAllExercisesFinished', saved],
  ['an add-on hardly begun', addOn, ({ end }: Ways) => end(false), 'allOfYourProgressDissap', dropped],
  ['an add-on by the arrow', addOn, ({ leave }: Ways) => leave(), 'allOfYourProgressDissap', dropped],
])('leaving %s pauses it, and ends it only after a question', async (_what, workout, press, body, answer) => {
  const { getEnds, getState } = await openPlayer(workout);
  await act(async () => press(ways));
  expect(open).toHaveBeenCalledOnce();
  expect(dialog.content?.bodyKey).toBe(`workoutsView:${body}`);
  expect([getState().workouts.paused, getEnds()]).toEqual([true, []]);
  await act(async () => fire(dialog.onCancel));
  expect([getState().workouts.paused, getEnds()]).toEqual([false, []]);
  await act(async () => fire(dialog.onPress));
  expect(getEnds()).toEqual([answer]);
});

it('ends a plan workout at once by the button that a pause brings', async () => {
  const { getEnds } = await openPlayer(day);
  await act(async () => ways.end(false));
  expect(open).not.toHaveBeenCalled();
  expect(getEnds()).toEqual([saved]);
});

it('tries again to save an add-on that could not be saved', async () => {
  const { getEnds, getState, dispatch } = await openPlayer(addOn);
  await act(async () => void dispatch(actions.workouts.completeWorkout()));
  expect(getState().workouts.paused).toBe(true);
  await act(async () => ways.end(false));
  expect(open).not.toHaveBeenCalled();
  expect(getEnds()).toEqual([saved]);
});
