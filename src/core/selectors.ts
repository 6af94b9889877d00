import { appleWatchSelectors } from './slices/appleWatchSlice';
import { appSelectors } from './slices/appSlice';
import { audioCoachingSelectors } from './slices/audioCoachingSlice';
import { audioCuesSelectors } from './slices/audioCuesSlice';
import { experimentsSelectors } from './slices/experimentsSlice';
import { firstRunSelectors } from './slices/firstRunSlice';
import { freeRunSelectors } from './slices/freeRunSlice';
import { historySelectors } from './slices/historySlice';
import { knowledgeSelectors } from './slices/knowledgeSlice';
import { locationSelectors } from './slices/locationSlice';
import { messagesSelectors } from './slices/messagesSlice';
import { navigationSelectors } from './slices/navigationSlice';
import { networkSelectors } from './slices/networkSlice';
import { notificationsSelectors } from './slices/notificationsSlice';
import { nutritionSelectors } from './slices/nutritionSlice';
import { permissionsSelectors } from './slices/permissionsSlice';
import { quizSelectors } from './slices/quizSlice';
import { runSelectors } from './slices/runSlice';
import { sessionSelectors } from './slices/sessionSlice';
import { streaksSelectors } from './slices/streaksSlice';
import { uiSelectors } from './slices/uiSlice';
import { userSelectors } from './slices/userSlice';
import { workoutsPlanSelectors } from './slices/workoutsPlanSlice';
import { workoutsSelectors } from './slices/workoutsSlice';

export const selectors = {
  user: userSelectors,
  quiz: quizSelectors,
  ui: uiSelectors,
  network: networkSelectors,
  nutrition: nutritionSelectors,
  knowledge: knowledgeSelectors,
  app: appSelectors,
  session: sessionSelectors,
  workouts: workoutsSelectors,
  location: locationSelectors,
  permissions: permissionsSelectors,
  workoutsPlan: workoutsPlanSelectors,
  freeRun: freeRunSelectors,
  run: runSelectors,
  messages: messagesSelectors,
  navigation: navigationSelectors,
  history: historySelectors,
  audioCoaching: audioCoachingSelectors,
  appleWatch: appleWatchSelectors,
  streaks: streaksSelectors,
  firstRun: firstRunSelectors,
  notifications: notificationsSelectors,
  audioCues: audioCuesSelectors,
  experiments: experimentsSelectors,
};
