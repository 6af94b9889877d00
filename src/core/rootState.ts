import type { StateFromReducersMapObject } from '@reduxjs/toolkit';
import { AppleWatchSlice, appleWatchConfig } from './slices/appleWatchSlice';
import { AppSlice, appConfig } from './slices/appSlice';
import { AudioCoachingSlice, audioCoachingConfig } from './slices/audioCoachingSlice';
import { AudioCuesSlice, audioCuesReducerConfig } from './slices/audioCuesSlice';
import { ExperimentsReducerConfig, ExperimentsSlice } from './slices/experimentsSlice';
import { FirstRunSlice, firstRunReducerConfig } from './slices/firstRunSlice';
import { FreeRunSlice, freeRunConfig } from './slices/freeRunSlice';
import { HistorySlice, historyConfig } from './slices/historySlice';
import { KnowledgeSlice, knowledgeConfig } from './slices/knowledgeSlice';
import { LocationSlice, locationConfig } from './slices/locationSlice';
import { MessagesSlice, messagesConfig } from './slices/messagesSlice';
import { NavigationSlice } from './slices/navigationSlice';
import { NetworkSlice, networkConfig } from './slices/networkSlice';
import { NotificationsSlice, notificationsReducerConfig } from './slices/notificationsSlice';
import { NutritionSlice, nutritionConfig } from './slices/nutritionSlice';
import { PermissionsSlice, permissionsConfig } from './slices/permissionsSlice';
import { QuizSlice, quizConfig } from './slices/quizSlice';
import { RunSlice, runConfig } from './slices/runSlice';
import { SessionSlice, sessionConfig } from './slices/sessionSlice';
import { StreaksSlice, streaksConfig } from './slices/streaksSlice';
import { UiSlice, uiConfig } from './slices/uiSlice';
import { UserSlice, userConfig } from './slices/userSlice';
import { WorkoutsPlanSlice, workoutsPlanConfig } from './slices/workoutsPlanSlice';
import { WorkoutsSlice, workoutsConfig } from './slices/workoutsSlice';

export const reducers = {
  user: UserSlice.reducer,
  quiz: QuizSlice.reducer,
  ui: UiSlice.reducer,
  network: NetworkSlice.reducer,
  nutrition: NutritionSlice.reducer,
  knowledge: KnowledgeSlice.reducer,
  app: AppSlice.reducer,
  session: SessionSlice.reducer,
  workouts: WorkoutsSlice.reducer,
  location: LocationSlice.reducer,
  permissions: PermissionsSlice.reducer,
  workoutsPlan: WorkoutsPlanSlice.reducer,
  freeRun: FreeRunSlice.reducer,
  run: RunSlice.reducer,
  messages: MessagesSlice.reducer,
  navigation: NavigationSlice.reducer,
  history: HistorySlice.reducer,
  audioCoaching: AudioCoachingSlice.reducer,
  appleWatch: AppleWatchSlice.reducer,
  streaks: StreaksSlice.reducer,
  firstRun: FirstRunSlice.reducer,
  notifications: NotificationsSlice.reducer,
  audioCues: AudioCuesSlice.reducer,
  experiments: ExperimentsSlice.reducer,
};

export type RootState = StateFromReducersMapObject<typeof reducers>;

/** What survives a restart. A slice that is not listed starts afresh. */
export const persistConfigs = [
  userConfig,
  quizConfig,
  uiConfig,
  networkConfig,
  nutritionConfig,
  knowledgeConfig,
  appConfig,
  sessionConfig,
  workoutsConfig,
  locationConfig,
  permissionsConfig,
  workoutsPlanConfig,
  freeRunConfig,
  runConfig,
  messagesConfig,
  historyConfig,
  audioCoachingConfig,
  appleWatchConfig,
  streaksConfig,
  firstRunReducerConfig,
  notificationsReducerConfig,
  audioCuesReducerConfig,
  ExperimentsReducerConfig,
];
