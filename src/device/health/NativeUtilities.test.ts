import { Platform } from 'react-native';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { Analytics } from '@/analytics/Analytics';
import { phoneHealth } from '../../../test/phone/health';
import { AppleHealthActivityType, AppleHealthWorkoutMode, type HealthWorkout } from './HealthWorkout';
import { NativeUtilities } from './NativeUtilities';

const runOn = (system: 'android' | 'ios') => vi.spyOn(Platform, 'OS', 'get').mockReturnValue(system);

beforeEach(() => phoneHealth.reset());
afterEach(() => {
  vi.restoreAllMocks();
});

describe('the health permission', () => {
  it.each([
    ['ios', 'granted', 0, 'granted'],
    ['ios', 'denied', 0, 'denied'],
    ['ios', 'sharingAuthorized', 0, 'blocked'],
    ['ios', 'granted', 1, 'blocked'],
    ['android', 'granted', 0, 'blocked'],
  ] as const)('on %s, from %s and %i failures, is %s', async (system, status, failures, expected) => {
    runOn(system);
    Object.assign(phoneHealth, { status, failures });
    expect(await NativeUtilities.getWathHealthkitAuthorization()).toBe(expected);
  });
});

describe('a finished run', () => {
  const run: HealthWorkout = {
    name: 'Free run',
    activeEnergyBurned: 310,
    startDate: '2024-05-01T08:00:00.000Z',
    endDate: '2024-05-01T08:30:00.000Z',
    distance: 5000,
    locationType: AppleHealthWorkoutMode.OUTDOOR,
    activityType: AppleHealthActivityType.RUNNING,
    points: [],
  };

  it.each([
    ['ios', 0, 1, 0],
    ['ios', 1, 1, 0],
    ['ios', 2, 0, 1],
    ['android', 0, 0, 0],
  ] as const)('on %s with %i failures is written %i times, and reported %i times', async (...row) => {
    const [system, failures, written, reported] = row;
    runOn(system);
    phoneHealth.failures = failures;
    const report = vi.spyOn(Analytics, 'maybeReportException');
    await NativeUtilities.saveHealthData(run);
    expect(phoneHealth.workouts).toHaveLength(written);
    expect(report.mock.calls).toEqual(
      Array(reported).fill([new Error('Apple health failed to save the run')]),
    );
  });
});
