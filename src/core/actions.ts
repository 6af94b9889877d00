import { AppleWatchSlice } from './slices/appleWatchSlice';
import { AppSlice } from './slices/appSlice';
import { AudioCoachingSlice } from './slices/audioCoachingSlice';
import { AudioCuesSlice } from './slices/audioCuesSlice';
import { ExperimentsSlice } from './slices/experimentsSlice';
import { FirstRunSlice } from './slices/firstRunSlice';
import { FreeRunSlice } from './slices/freeRunSlice';
import { HistorySlice } from './slices/historySlice';
import { KnowledgeSlice } from './slices/knowledgeSlice';
import { LocationSlice } from './slices/locationSlice';
import { MessagesSlice } from './slices/messagesSlice';
import { NavigationSlice } from './slices/navigationSlice';
import { NetworkSlice } from './slices/networkSlice';
import { NotificationsSlice } from './slices/notificationsSlice';
import { NutritionSlice } from './slices/nutritionSlice';
import { PermissionsSlice } from './slices/permissionsSlice';
import { QuizSlice } from './slices/quizSlice';
import { RunSlice } from './slices/runSlice';
import { SessionSlice } from './slices/sessionSlice';
import { StreaksSlice } from './slices/streaksSlice';
import { uiActions } from './slices/uiSlice';
import { UserSlice } from './slices/userSlice';
import { WorkoutsPlanSlice } from './slices/workoutsPlanSlice';
import { WorkoutsSlice } from './slices/workoutsSlice';

export const actions = {
  user: UserSlice.actions,
  quiz: QuizSlice.actions,
  ui: uiActions,
  network: NetworkSlice.actions,
  nutrition: NutritionSlice.actions,
  knowledge: KnowledgeSlice.actions,
  app: AppSlice.actions,
  session: SessionSlice.actions,
  workouts: WorkoutsSlice.actions,
  location: LocationSlice.actions,
  permissions: PermissionsSlice.actions,
  workoutsPlan: WorkoutsPlanSlice.actions,
  freeRun: FreeRunSlice.actions,
  run: RunSlice.actions,
  messages: MessagesSlice.actions,
  navigation: NavigationSlice.actions,
  history: HistorySlice.actions,
  audioCoaching: AudioCoachingSlice.actions,
  appleWatch: AppleWatchSlice.actions,
  streaks: StreaksSlice.actions,
  firstRun: FirstRunSlice.actions,
  notifications: NotificationsSlice.actions,
  audioCues: AudioCuesSlice.actions,
  experiments: ExperimentsSlice.actions,
};
