import { config } from '@/config/config';
import type { ConfigData } from '@/config/configData';
import { HISTORY_PAGE_SIZE } from '@/constants/workout';
import type { ApiResponseBody } from '@/records/api';
import type { HistoryRun, HistoryWorkoutDetail, HistoryWorkoutItem } from '@/records/history';
import type { ArticleDetail, ArticlePreview, KnowledgeCategory } from '@/records/knowledge';
import type { ServedMeal, ShoppingListData, ShoppingListKeys } from '@/records/nutrition';
import type { LevelStatistics } from '@/records/plan';
import type { QuizAnswers, QuizQuestion } from '@/records/quiz';
import type { RunningWorkoutPayload, TarvoLocation } from '@/records/run';
import type { AchievementItem, StreaksGame } from '@/records/streaks';
import type { ClientSettings, MeResponse, SurveySummary, UserInfo, WeightEntry } from '@/records/user';
import { getAnonymousId } from './anonymousId';
import { apiClient } from './apiClient';
import { encodePath } from './encodePath';
import { type AuthTokenResponse, refreshSessionToken } from './refreshToken';
import type {
  ChangedPlanReply,
  ElevationReply,
  GoalProgress,
  LatestStreakReply,
  MeReply,
  SavedRunReply,
  ScheduledWorkout,
  ServedPlan,
  StreakRecordsReply,
} from './replies';

/** For calls that people can make without being signed in. */
const open = { needsAuth: false };
/** Milliseconds. On a weak connection, a run or a whole plan takes longer than other calls. */
const patient = { limit: 60_000 };
/** Milliseconds. The points of a long run are some megabytes, and reception in the woods is poor. */
const upload = { limit: 5 * 60_000 };

type Body<Data = unknown> = ApiResponseBody<Data>;

/**
 * One function for each endpoint of the backend. Some refusals come with a success status, so the caller has to check
 * the body with `handleApiError`.
 */
export const Api = {
  // Sign-in, session and app configuration

  initAuth: (email: string) => apiClient.post<Body | undefined>('/api/auth/init', { email }, open),
  getSessionToken: (otp: string, email: string) =>
    apiClient.post<AuthTokenResponse | undefined>('/api/auth', { otp, email }, open),
  refreshSessionToken,
  getMe: () => apiClient.get<MeReply>('/api/v2/me'),
  getConfig: () => apiClient.get<Body<Partial<ConfigData>>>('/api/config'),

  // Questionnaires and leads

  getQuiz: (funnel = 6) =>
    apiClient.get<Body & { questions: QuizQuestion[] }>(encodePath`api/funnels/${funnel}/quizzes`, open),
  getFunnels: () => apiClient.get<Record<string, { quiz: number }>>('api/funnels', open),
  postQuizAnswers: (funnel: number, answers: QuizAnswers) =>
    apiClient.post<Body & { code?: string }>(encodePath`api/funnels/${funnel}/quiz-data`, answers, open),
  postExistingUserQuizAnswers: (data: QuizAnswers) =>
    apiClient.post<Body & { code?: string }>('api/client/quiz-answers', { data }),
  getSummary: (leadCode: string) =>
    apiClient.get<Body & SurveySummary>(encodePath`api/leads/${leadCode}/summary`, open),
  setLeadEmail: (leadCode: string, email: string) =>
    apiClient.patch<Body>(encodePath`api/leads/${leadCode}`, { email }, open),
  getMealQuiz: () => apiClient.get<Body & { questions: QuizQuestion[] }>('/api/funnels/quizzes/nutrition'),
  postMealQuizAnswers: (answers: QuizAnswers) => apiClient.post<Body>('api/meals/questions', answers),

  // Profile, settings and account

  getClientDetails: () => apiClient.get<MeReply>('/api/v2/client/details'),
  getLeadDetails: () => apiClient.get<MeReply>('/api/v2/lead/details'),
  getClientSettings: () => apiClient.get<Body & ClientSettings>('/api/v2/client/settings'),
  updateClientSettings: (settings: ClientSettings) => apiClient.patch<Body>('/api/client/settings', settings),
  updateLanguage: (language: string) => apiClient.post<Body>('api/client/language', { language }),
  updateUnits: (units: string) => apiClient.post<Body>('api/client/units', { units }),
  postUserPersonalData: (fields: Partial<UserInfo>) =>
    apiClient.post<Body & MeResponse>('api/client/personal-data', fields),
  postTrainingPlanGroupChange: (training_group: string) =>
    apiClient.post<Body>('/api/v2/client/training-groups', { training_group }),
  getWeightEntries: () =>
    apiClient.get<Body & (Pick<WeightEntry, 'date'> & { weight: number })[]>('/api/client/weights'),
  /** Kilograms, and the day as "yyyy-MM-dd". */
  updateWeight: (weight: number, date: string) =>
    apiClient.post<Body>('/api/client/weights', { weight, date }),
  getUserGoal: () => apiClient.get<Body<GoalProgress[]>>('/api/v2/client/goals/progression'),
  postReportProblem: (form: ProblemReport) => apiClient.post<Body>('api/client/submit-issue', form),
  postDeletionReasons: (reason: string) => apiClient.delete<Body>('api/client', { data: { reason } }),

  // Plan and workouts

  /** Its `status` is 0 while the plan is being prepared. */
  getPlan: () => apiClient.get<Body<ServedPlan>>('/api/plan', patient),
  getPlanStatus: () =>
    apiClient.get<Body<Pick<ServedPlan, 'starts_at_local_time'> & { id: number }>>('/api/plan/status'),
  getFuturePlan: () => apiClient.get<Body<ServedPlan>>('/api/future-plan', patient),
  changeWorkoutLevel: (score: number, trigger: string) =>
    apiClient.patch<ChangedPlanReply>('/api/plan/reset', { score, trigger }),
  rescheduleWeek: (client_training_plan_id: number, week_number: number, days: number[]) =>
    apiClient.post<ChangedPlanReply>('/api/plan/reschedule', { client_training_plan_id, week_number, days }),
  editWorkoutPlan: (workout_days: number[]) =>
    apiClient.patch<ChangedPlanReply>('/api/workout-days', { workout_days }),
  getScheduledWorkouts: () => apiClient.get<ScheduledWorkout[]>('/api/workouts/schedule'),
  scheduleWorkout: (entry: ScheduledWorkout) => apiClient.post<Body>('/api/workouts/schedule', entry),
  updateWorkoutStatus: (
    statusId: number,
    day_id: number | undefined,
    client_training_plan_id: number | undefined,
    status: string,
  ) =>
    apiClient.patch<Body>(encodePath`/api/v2/workouts/${statusId}`, {
      day_id,
      client_training_plan_id,
      status,
    }),
  /** An extra workout that the plan has put on a day of rest. */
  saveUpsellWorkout: (
    day_id: number | undefined,
    client_training_plan_id: number | undefined,
    status: string,
  ) =>
    apiClient.post<Body>('/api/v2/workouts/batch', [
      { type: 'rest', day_id, client_training_plan_id, status },
    ]),
  postAssessmentBenchmark: (fields: {
    score: number;
    effort?: number;
    weight_in_kg?: number;
    note?: string;
  }) => apiClient.patch<Body & { level_status_change?: string; new_score?: number }>('/api/score', fields),
  saveRunningWorkout: (workout: RunningWorkoutPayload) =>
    apiClient.post<SavedRunReply>(
      '/api/v2/workouts',
      { source: `Tarvo ${config.APP_VERSION}`, status: 'completed', ...workout },
      patient,
    ),
  saveRunningPoints: (points: TarvoLocation[], runId: number) =>
    apiClient.post<Body>(encodePath`/api/v2/runs/${runId}/points`, points, upload),
  /** Asks the maps service, not the backend. The path is a polyline in its encoded form. */
  getElevations: (encodedPath: string) =>
    apiClient.get<ElevationReply>(
      config.GOOGLE_MAPS_BASE_URL +
        encodePath`elevation/json?key=${config.GOOGLE_API_KEY}&locations=enc:${encodedPath}`,
      { ...open, limit: 15_000 },
    ),

  // History and statistics

  getHistoryWorkouts: (page = 0) =>
    apiClient.get<Body & HistoryWorkoutItem[]>(
      encodePath`/api/plan/history?page=${page}&per_page=${HISTORY_PAGE_SIZE}`,
    ),
  getHistoryWorkout: (id: number) =>
    apiClient.get<Body & HistoryWorkoutDetail>(encodePath`/api/workouts/${id}`),
  getHistoryFreeRun: (id: number) => apiClient.get<Body & HistoryRun>(encodePath`/api/runs/${id}`),
  updateHistoryWorkout: ({
    workout_status_id,
    ...fields
  }: {
    workout_status_id: number;
    [field: string]: unknown;
  }) => apiClient.patch<Body>(encodePath`/api/v2/workouts/${workout_status_id}`, fields),
  getLevelsStatistics: () => apiClient.get<Body<Record<string, LevelStatistics>>>('/api/statistics/levels'),
  getLevelStatistics: (level: number) =>
    apiClient.get<Body<Record<string, LevelStatistics>>>(encodePath`/api/statistics/levels/${level}`),

  // Streaks and achievements

  getStreak: () => apiClient.get<StreakRecordsReply>('/api/client/streaks/records'),
  getLatestStreak: () => apiClient.get<LatestStreakReply>('/api/client/streaks/latest'),
  createStreakGoal: (streak_goal: number, type?: string) =>
    apiClient.post<Body>('/api/client/streaks', { streak_goal, type: type || undefined }),
  updateStreakGoal: (streak_goal: number) => apiClient.patch<Body>('/api/client/streaks', { streak_goal }),
  getAchievements: () => apiClient.get<AchievementItem[]>('/api/client/achievements'),
  getClientGiftChallenges: () => apiClient.get<StreaksGame[]>('/api/client/gift-challenges'),

  // Nutrition

  getMeals: () => apiClient.get<Body<ServedMeal[]> & { started_at?: string }>('api/meals'),
  changeMeal: (mealId: number | string, new_meal_id: number | string) =>
    apiClient.patch<Body & ServedMeal>(encodePath`api/meals/${mealId}/change`, { new_meal_id }),
  updateMeal: (mealId: number | string, fields: { status: string }) =>
    apiClient.patch<Body>(encodePath`api/meals/${mealId}`, fields),
  getShoppingList: (days: readonly number[], bought_from: string, bought_to: string) =>
    apiClient.get<Body<ShoppingListData>>(
      `api/shopping-list?${days.map((day) => encodePath`days[]=${day}`).join('&')}${encodePath`&bought_from=${bought_from}&bought_to=${bought_to}`}`,
    ),
  patchShoppingList: (id: number | string, is_bought: boolean, bought_from: string, bought_to: string) =>
    apiClient.post<Body>(encodePath`api/shopping-list/ingredient/${id}`, {
      is_bought,
      bought_from,
      bought_to,
    }),
  finishShoppingList: (fields: ShoppingListKeys & { is_finished?: boolean }) =>
    apiClient.post<Body>('api/shopping-list/finish', fields),

  // Articles, coach chat and experiments

  getArticle: (id: number) => apiClient.get<Body & ArticleDetail>(encodePath`/api/v2/tips/${id}`),
  getArticlesCategories: () => apiClient.get<Body & KnowledgeCategory[]>('/api/v2/tips/categories'),
  getArticlesTopReads: () => apiClient.get<Body & ArticlePreview[]>('/api/v2/tips/top-reads'),
  getChatBotToken: () => apiClient.post<Body & { token: string }>('/api/chatbot/token/issue'),
  viewedExperiment: async (
    key: string,
    variation_id: number,
    userId: string | undefined,
    timestamp: string,
  ) =>
    apiClient.post<Body>(
      encodePath`/api/experiments/${key}/view`,
      {
        variation_id,
        timestamp,
        platform: 'MOBILE',
        ...(userId ? { user_id: userId } : { anonymous_id: await getAnonymousId() }),
      },
      open,
    ),
};

/** The form with which a person reports a problem. */
export interface ProblemReport {
  email: string;
  subject: string;
  feature: string | null;
  note: string;
}
