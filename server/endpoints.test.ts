import { afterAll, beforeAll, expect, it } from 'vitest';
import { z } from 'zod';
import { Api } from '@/api/Api';
import { changeBaseUrl, setAuthorizationHeader } from '@/api/apiClient';
import type { RunningWorkoutPayload } from '@/records/run';
import { signUp, usualAnswers } from './testing/signUp';
import { startBackend } from './testing/startBackend';

let backend: Awaited<ReturnType<typeof startBackend>>;
let client: Awaited<ReturnType<typeof signUp>>;
beforeAll(async () => {
  backend = await startBackend();
  client = await signUp(backend.url, 'walker@example.org');
  changeBaseUrl(`${backend.url}/`);
  setAuthorizationHeader(client.idToken);
});
afterAll(() => backend.close());

const run = { distance: 3000, total_time: 1200, pace: '2.5', elevation_gain: 12, calories: 210 };
const workout: RunningWorkoutPayload = {
  type: 'free-run',
  runs: [run],
  source_device: 'app',
  mode: 'outdoor',
  time_spent: 1200,
  calories: 210,
  completion_date: new Date('2026-03-02T09:00:00.000Z'),
};
const days = ['2026-03-02', '2026-03-08'] as const;
const getPlan = async () => {
  const { data } = await Api.getPlan();
  const [week] = data.data?.weeks ?? [];
  const dayIds = z.array(z.object({ id: z.number() })).parse(week?.days);
  return { id: data.data?.id ?? 0, dayIds: dayIds.map(({ id }) => id) };
};
const getMealIds = async () => {
  // The meal plan is ready some seconds after the questionnaire was answered.
  backend.pass(1);
  return (await Api.getMeals()).data.data?.map(({ id }) => id) ?? [];
};
const saveRun = async () => (await Api.saveRunningWorkout(workout)).data;

/**
 * Calls every function of `Api` with what the app would send. A new function has to be added here, too, or this file
 * doesn't compile. `getElevations` is left out because it asks the maps service, not the backend.
 */
const calls: Record<Exclude<keyof typeof Api, 'getElevations'>, () => Promise<unknown>> = {
  initAuth: () => Api.initAuth('walker@example.org'),
  getSessionToken: async () => {
    const { body } = await backend.call<{ code: string }>('GET', '/dev/codes/walker@example.org');
    return Api.getSessionToken(body.code, 'walker@example.org');
  },
  refreshSessionToken: () => Api.refreshSessionToken(client.refreshToken),
  getMe: Api.getMe,
  getConfig: Api.getConfig,

  getQuiz: () => Api.getQuiz(),
  getFunnels: Api.getFunnels,
  postQuizAnswers: () => Api.postQuizAnswers(6, usualAnswers),
  postExistingUserQuizAnswers: () => Api.postExistingUserQuizAnswers(usualAnswers),
  getSummary: () => Api.getSummary(client.code),
  setLeadEmail: () => Api.setLeadEmail(client.code, 'walker@example.org'),
  getMealQuiz: Api.getMealQuiz,
  postMealQuizAnswers: () => Api.postMealQuizAnswers({ allergies: ['nuts'], diet: 'vegan_diet' }),

  getClientDetails: Api.getClientDetails,
  getLeadDetails: Api.getLeadDetails,
  getClientSettings: Api.getClientSettings,
  updateClientSettings: () =>
    Api.updateClientSettings({ timezone: 'Europe/Berlin', week_start_day: 'monday' }),
  updateLanguage: () => Api.updateLanguage('en'),
  updateUnits: () => Api.updateUnits('metric'),
  postUserPersonalData: () => Api.postUserPersonalData({ name: 'Ann Lee' }),
  postTrainingPlanGroupChange: () => Api.postTrainingPlanGroupChange('5k'),
  getWeightEntries: Api.getWeightEntries,
  updateWeight: () => Api.updateWeight(77, '2026-03-02'),
  getUserGoal: Api.getUserGoal,
  postReportProblem: () => Api.postReportProblem({ email: 'a@b.c', subject: 'x', feature: null, note: 'x' }),

  getPlan: Api.getPlan,
  getPlanStatus: Api.getPlanStatus,
  getFuturePlan: Api.getFuturePlan,
  changeWorkoutLevel: () => Api.changeWorkoutLevel(2, 'manual'),
  rescheduleWeek: async () => Api.rescheduleWeek((await getPlan()).id, 1, [2, 4, 6]),
  editWorkoutPlan: () => Api.editWorkoutPlan([1, 4]),
  getScheduledWorkouts: Api.getScheduledWorkouts,
  scheduleWorkout: () => Api.scheduleWorkout({ type: 'first-run', scheduled_at: '2026-03-03T17:00:00.000Z' }),
  updateWorkoutStatus: async () => {
    const { workout_status } = await saveRun();
    const { id, dayIds } = await getPlan();
    return Api.updateWorkoutStatus(workout_status?.id ?? 0, dayIds[0], id, 'completed');
  },
  saveUpsellWorkout: async () => {
    const { id, dayIds } = await getPlan();
    return Api.saveUpsellWorkout(dayIds[1], id, 'completed');
  },
  postAssessmentBenchmark: () =>
    Api.postAssessmentBenchmark({ score: 2, effort: 4, weight_in_kg: 77, note: '' }),
  saveRunningWorkout: saveRun,
  saveRunningPoints: async () => {
    const point = { latitude: 52.5, longitude: 13.4, speed: 2.5, day_time: days[0], elevation: 40 };
    return Api.saveRunningPoints([point], (await saveRun()).runs[0]?.id ?? 0);
  },

  getHistoryWorkouts: () => Api.getHistoryWorkouts(),
  getHistoryWorkout: async () => Api.getHistoryWorkout((await saveRun()).workout_status?.id ?? 0),
  getHistoryFreeRun: async () => Api.getHistoryFreeRun((await saveRun()).runs[0]?.id ?? 0),
  updateHistoryWorkout: async () =>
    Api.updateHistoryWorkout({ workout_status_id: (await saveRun()).workout_status?.id ?? 0, calories: 200 }),
  getLevelsStatistics: Api.getLevelsStatistics,
  getLevelStatistics: () => Api.getLevelStatistics(2),

  getStreak: Api.getStreak,
  getLatestStreak: Api.getLatestStreak,
  createStreakGoal: () => Api.createStreakGoal(4, 'first_run'),
  updateStreakGoal: () => Api.updateStreakGoal(6),
  getAchievements: Api.getAchievements,
  getClientGiftChallenges: Api.getClientGiftChallenges,

  getMeals: Api.getMeals,
  changeMeal: async () => {
    const [breakfast = 0, snack = 0] = await getMealIds();
    return Api.changeMeal(breakfast, snack);
  },
  updateMeal: async () => Api.updateMeal((await getMealIds())[0] ?? 0, { status: 'consumed' }),
  getShoppingList: () => Api.getShoppingList([1, 2, 3, 4, 5, 6, 7], ...days),
  patchShoppingList: () => Api.patchShoppingList('rice', true, ...days),
  finishShoppingList: () =>
    Api.finishShoppingList({ days: [1, 2, 3, 4, 5, 6, 7], bought_from: days[0], bought_to: days[1] }),

  getArticle: () => Api.getArticle(1),
  getArticlesCategories: Api.getArticlesCategories,
  getArticlesTopReads: Api.getArticlesTopReads,
  getChatBotToken: Api.getChatBotToken,
  viewedExperiment: () => Api.viewedExperiment('colour', 1, client.code, '2026-03-02T10:00:00'),
  postDeletionReasons: () => Api.postDeletionReasons('other'),
};

it.each(Object.entries(calls))('%s is answered', async (_, call) => {
  await expect(call()).resolves.toBeTruthy();
});
