import axios from 'axios';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { cancelAllRequests } from '@/api/apiClient';
import type { ServedPlan } from '@/api/replies';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { Row } from '@/platform/storage.types';
import { signUp } from '../../../server/testing/signUp';
import { startBackend } from '../../../server/testing/startBackend';
import { phoneCalendar } from '../../../test/phone/calendar';
import { phonePermissions } from '../../../test/phone/permissions';
import { phoneStorage } from '../../../test/phone/storage';
import { saveFirstRun } from '../../../test/saveFirstRun';
import { type PlanApp, startPlanApp } from '../../../test/startPlanApp';

const { changeLevel, changeTrainingPlanGroup, completeToday, handleWorkoutMetadata, rescheduleWeek } =
  actions.workoutsPlan;
const { getFuturePlan, getTodaysWorkout, getWorkoutFromDayWeek, hasWorkouts } = selectors.workoutsPlan;

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend({ now: () => new Date() });
});
afterAll(() => backend.close());

beforeEach(() => {
  // A Monday, on which the person trains.
  vi.useFakeTimers({ now: new Date('2026-03-02T08:00:00Z'), toFake: ['Date'] });
  phoneStorage.reset();
  phoneCalendar.reset();
  phonePermissions.reset();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  backend.context.faults.clear();
});

async function startPerson({ isNew = false } = {}) {
  const email = `${crypto.randomUUID()}@example.org`;
  await signUp(backend.url, email);
  const app = await startPlanApp(backend);
  await app.signIn(email);
  if (!isNew) {
    app.dispatch(actions.user.devDoFirstRun());
    await app.until(() => expect(app.select(hasWorkouts)).toBe(true));
  }
  await app.openHome();
  return app;
}

/**
 * Kills the app during a request, and starts it again with what the phone had stored when the request reached the
 * server.
 */
async function killDuring(app: PlanApp, path: string, lost: 'request' | 'reply', press: () => void) {
  const { faults } = backend.context;
  const { take } = faults;
  let held: Row[] | undefined;
  faults.add({ path, lost, times: 1 });
  vi.spyOn(faults, 'take').mockImplementation((...request) => {
    const fault = take(...request);
    if (fault && !held) {
      held = [...phoneStorage.rows];
      faults.add({ path: '/*', lost: 'request' });
    }
    return fault;
  });
  const { mock } = vi.spyOn(axios, 'request');
  press();
  await app.until(() => expect(held).toBeDefined());
  await app.until(() => expect(mock.settledResults.map(({ type }) => type)).not.toContain('incomplete'));
  await app.isIdle();
  await app.whenStored();
  phoneStorage.reset(held);
  faults.clear();
  const later = await startPlanApp(backend);
  await later.openHome();
  return later;
}

const describePlan = ({ id, level, weeks }: Pick<ServedPlan, 'id' | 'level'> & { weeks: Week[] }) => ({
  id,
  level,
  trainingDays: weeks.map(({ rescheduled_days }) => rescheduled_days),
  statuses: weeks.flatMap(({ days }) => days.map((day) => `${day?.id} ${day?.status}`)),
});

interface Week {
  rescheduled_days?: number[];
  days: ({ id?: number; status?: string } | null)[];
}

/** Phone and server must have the same plan and, if the phone has the next one, the same next plan. */
async function expectAgreement({ getState, ask, until }: PlanApp) {
  await until(async () => {
    const { workouts = [], futurePlan, recheduledWeeks, ...held } = getState().workoutsPlan;
    const weeks = [...workouts, ...(futurePlan ?? [])].map((days, week) => ({
      days,
      rescheduled_days: recheduledWeeks[week]?.days,
    }));
    const { data: plan } = await ask<{ data: ServedPlan }>('GET', '/api/plan');
    expect(
      describePlan({ id: held.planId, level: held.currentLevel ?? -1, weeks: weeks.slice(0, 2) }),
    ).toEqual(describePlan(plan as typeof plan & { weeks: Week[] }));
    if (!futurePlan) return;
    const { data: next } = await ask<{ data: ServedPlan }>('GET', '/api/future-plan');
    const level = held.futurePlanFacts?.level ?? -1;
    expect(describePlan({ id: held.futurePlanId ?? 0, level, weeks: weeks.slice(2) })).toEqual(
      describePlan(next as typeof next & { weeks: Week[] }),
    );
  });
}

async function saveFreeRun({ ask }: PlanApp) {
  const run = { pace: '2.5', elevation_gain: 0, distance: 2250, total_time: 900, calories: 90 };
  const saved = await ask<{ workout_status: { id: number } }>('POST', '/api/v2/workouts', {
    source: 'Tarvo',
    type: 'free-run',
    status: 'completed',
    source_device: 'app',
    mode: 'outdoor',
    completion_date: '2026-03-02T07:00:00.000Z',
    time_spent: 900,
    calories: 90,
    runs: [run],
  });
  return saved.workout_status.id;
}

function openUpsell({ select }: PlanApp) {
  const day =
    select(selectors.workoutsPlan.getWorkouts)?.[0]?.findIndex((one) => one?.type === 'upsell') ?? 0;
  const workoutId = select(getWorkoutFromDayWeek(day, 0))?.id;
  return { name: '', device: 'app', mode: 'outdoor', week: 0, day, workoutId } as const;
}

interface Request {
  path: string;
  isNew?: boolean;
  prepare?: (app: PlanApp) => Promise<number | undefined>;
  press: (app: PlanApp, id?: number) => void;
  /** Checks that the person finds again what they were told or have done. */
  check?: (app: PlanApp) => void;
}

async function fetchNextPlan({ dispatch, select, until }: PlanApp) {
  dispatch(actions.workoutsPlan.getFuturePlan());
  await until(() => expect(select(getFuturePlan)).toHaveLength(2));
  return undefined;
}

const requests: Record<string, Request> = {
  'the “Yes” after a free run': {
    path: '/api/v2/workouts/*',
    prepare: saveFreeRun,
    press: ({ dispatch }, id) => dispatch(completeToday(id)),
    check: ({ select }) => expect(select(getTodaysWorkout)?.status).toBe('completed'),
  },
  'the result of an assessment': {
    path: '/api/score',
    press: ({ dispatch }) => dispatch(handleWorkoutMetadata({ effort: 2 }, 'assessmentRun')),
    check({ getSheet, select }) {
      expect(getSheet()?.options.title).toBe('workoutsView:youLeveledUp');
      expect(select(getFuturePlan)).toHaveLength(2);
    },
  },
  'the next plan after an assessment': {
    path: '/api/future-plan',
    press: ({ dispatch }) => dispatch(handleWorkoutMetadata({ effort: 2 }, 'assessmentRun')),
    check: ({ select }) => expect(select(getFuturePlan)).toHaveLength(2),
  },
  'a workout of a day of rest': {
    path: '/api/v2/workouts/batch',
    press: (app) => app.dispatch(actions.workoutsPlan.saveUpsellWorkout(openUpsell(app), 'completed')),
  },
  'other days of this week': {
    path: '/api/plan/reschedule',
    press: ({ dispatch }) => dispatch(rescheduleWeek([2, 4])),
  },
  'other days of a week of the next plan': {
    path: '/api/plan/reschedule',
    prepare: fetchNextPlan,
    press({ dispatch }) {
      dispatch(actions.workoutsPlan.setSelectedWeek(3));
      dispatch(rescheduleWeek([2, 4]));
    },
  },
  'other days of all weeks': {
    path: '/api/workout-days',
    async prepare(app) {
      await fetchNextPlan(app);
      app.dispatch(actions.quiz.openQuiz('workout_days'));
      await app.isIdle();
      app.dispatch(actions.quiz.setQuestionAnswer('weekday', [1, 3]));
      return undefined;
    },
    press: ({ dispatch }) => dispatch(actions.quiz.postQuizAnswers()),
  },
  'another level': {
    path: '/api/plan/reset',
    prepare: fetchNextPlan,
    press: ({ dispatch }) => dispatch(changeLevel(5, 'manual')),
  },
  'another plan': {
    path: '/api/v2/client/training-groups',
    press: ({ dispatch }) => dispatch(changeTrainingPlanGroup('10k')),
  },
  'the level of the first run': {
    isNew: true,
    path: '/api/plan/reset',
    press: (app) => saveFirstRun(app, 1),
    check: ({ select }) => expect(select(getTodaysWorkout)?.status).toBe('first_run'),
  },
  'the tick of the first run’s day': {
    isNew: true,
    path: '/api/v2/workouts/*',
    press: (app) => saveFirstRun(app, 1),
    check: ({ select }) => expect(select(getTodaysWorkout)?.status).toBe('first_run'),
  },
};

it.each(
  Object.entries(requests).flatMap(([name, request]) => [
    [name, 'has left the phone', 'request', request] as const,
    [name, 'is answered', 'reply', request] as const,
  ]),
)(
  'phone and server agree on %s when the app is killed before it %s',
  async (_name, _moment, lost, request) => {
    const app = await startPerson({ isNew: request.isNew });
    const id = await request.prepare?.(app);
    const later = await killDuring(app, request.path, lost, () => request.press(app, id));
    await later.until(() => request.check?.(later));
    await expectAgreement(later);
  },
);

describe('the date of the first run', () => {
  const startDate = '2026-03-05T17:00:00.000Z';
  const choose = ({ dispatch }: PlanApp) =>
    dispatch(actions.workoutsPlan.scheduleWorkout('firstRun', startDate));
  const hasArrived = ({ until, ask }: PlanApp) =>
    until(async () =>
      expect(await ask('GET', '/api/workouts/schedule')).toMatchObject([{ scheduled_at: startDate }]),
    );

  beforeEach(() => {
    phonePermissions.statuses.calendar = 'granted';
  });

  it.each(['request', 'reply'] as const)('reaches the server after a lost %s', async (lost) => {
    const app = await startPerson({ isNew: true });
    await hasArrived(await killDuring(app, '/api/workouts/schedule', lost, () => choose(app)));
  });

  it('reaches the server even if all requests are ended at once', async () => {
    const app = await startPerson({ isNew: true });
    choose(app);
    cancelAllRequests();
    await new Promise(setImmediate);
    await app.openHome();
    await hasArrived(app);
  });
});
