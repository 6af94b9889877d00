import { account } from './account';
import { appStore } from './appStore';
import { calculatingView } from './calculatingView';
import { common } from './common';
import { contactSupport } from './contactSupport';
import { dates } from './dates';
import { deleteAccount } from './deleteAccount';
import { devices } from './devices';
import { exceptions } from './exceptions';
import { exerciseDescriptions } from './exerciseDescriptions';
import { exerciseTitles } from './exerciseTitles';
import { firstRun } from './firstRun';
import { freeRun } from './freeRun';
import { goals } from './goals';
import { history } from './history';
import { hrzones } from './hrzones';
import { inbox } from './inbox';
import { knowledge } from './knowledge';
import { knowledgeSources } from './knowledgeSources';
import { landing } from './landing';
import { levelPreviews } from './levelPreviews';
import { mlAssessment } from './mlAssessment';
import { mlAssessmentSummary } from './mlAssessmentSummary';
import { notifications } from './notifications';
import { nps } from './nps';
import { nutrition } from './nutrition';
import { permissions } from './permissions';
import { personalInfo } from './personalInfo';
import { planView } from './planView';
import { postRun } from './postRun';
import { preparingWorkouts } from './preparingWorkouts';
import { quiz } from './quiz';
import { registerView } from './registerView';
import { restrictions } from './restrictions';
import { runView } from './runView';
import { settings } from './settings';
import { shoppingList } from './shoppingList';
import { streakGame } from './streakGame';
import { streaks } from './streaks';
import { subscriptionManagement } from './subscriptionManagement';
import { summaryView } from './summaryView';
import { tabs } from './tabs';
import { units } from './units';
import { update } from './update';
import { validation } from './validation';
import { weight } from './weight';
import { workoutDescriptions } from './workoutDescriptions';
import { workoutsFullPlan } from './workoutsFullPlan';
import { workoutsInner } from './workoutsInner';
import { workoutsView } from './workoutsView';
import { workoutTitles } from './workoutTitles';

export const it = {
  common,
  units,
  dates,
  exceptions,
  validation,
  tabs,
  knowledge,
  nutrition,
  registerView,
  quiz,
  calculatingView,
  summaryView,
  update,
  workoutsView,
  workoutsFullPlan,
  account,
  landing,
  preparingWorkouts,
  permissions,
  workoutTitles,
  workoutDescriptions,
  notifications,
  exerciseTitles,
  exerciseDescriptions,
  firstRun,
  postRun,
  freeRun,
  knowledgeSources,
  levelPreviews,
  settings,
  inbox,
  history,
  workoutsInner,
  nps,
  weight,
  hrzones,
  devices,
  appStore,
  deleteAccount,
  personalInfo,
  contactSupport,
  streaks,
  planView,
  runView,
  restrictions,
  shoppingList,
  mlAssessment,
  mlAssessmentSummary,
  goals,
  streakGame,
  subscriptionManagement,
};
