import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { phoneApp } from '../../../test/phone/appState';
import { phoneRunService } from '../../../test/phone/runService';
import { startStore } from '../../../test/startStore';
import { runServiceSaga } from './runServiceSaga';

beforeEach(() => {
  vi.useFakeTimers();
  phoneApp.goTo('active');
  phoneRunService.isOn = false;
});
afterEach(() => void vi.useRealTimers());

const pass = (minutes: number) => vi.advanceTimersByTimeAsync(minutes * 60_000);

it.each([
  ['a paused workout', actions.workouts.setPaused(true), actions.workouts.setPaused(false)],
  ['a section that waits for its start', actions.workouts.setStarted(false), actions.workouts.startWorkout()],
  ['a paused free run', actions.freeRun.setPaused(true), actions.freeRun.setPaused(false)],
])('keeps the phone awake during %s for half an hour, and again on return', async (_, pause, goOn) => {
  const { dispatch, kill } = startStore(runServiceSaga);
  dispatch(actions.run.prepareForARun());
  dispatch(pause);
  await pass(29);
  dispatch(goOn);
  await pass(60);
  expect(phoneRunService.isOn).toBe(true);

  dispatch(pause);
  await pass(31);
  expect(phoneRunService.isOn).toBe(false);
  dispatch(goOn);
  await pass(0);
  expect(phoneRunService.isOn).toBe(true);

  dispatch(pause);
  dispatch(actions.location.stopTracking());
  await pass(31);
  dispatch(goOn);
  await pass(0);
  expect(phoneRunService.isOn).toBe(false);
  kill();
});
