import { findFocusedRoute } from '@react-navigation/native';
import { expect, it } from 'vitest';
import { startStore } from '../../test/startStore';
import { readLinkPath, writeLinkPath } from './linkPath';

const findScreen = (path: string) => {
  const state = readLinkPath(path);
  const screen = state && findFocusedRoute(state);
  return screen && [screen.name, screen.params];
};

it.each([
  ['Client/Learn/ArticleCategory?categoryId=3', 'ArticleCategory', { categoryId: 3 }],
  ['Client/Learn/Article/42?source=topReads', 'Article', { articleId: 42, source: 'topReads' }],
  ['Client/Eat/Meal?mealId=7', 'Meal', { mealId: '7' }],
  ['Client/Eat/ChangeMeal?mealId=7&type=lunch', 'ChangeMeal', { mealId: '7', type: 'lunch' }],
  [
    'Client/Plan/PlanSelectionDescription?trainingPlanGroup=5k',
    'PlanSelectionDescription',
    { trainingPlanGroup: '5k' },
  ],
  ['Lead/OTP?isRegistering=false', 'OTP', { isRegistering: false }],
  ['Client/Eat/Meal', 'Meal', undefined],
])('the path %s opens the screen %s with %j', (path, name, params) => {
  expect(findScreen(path)).toEqual([name, params]);
  const state = readLinkPath(path);
  expect(state && writeLinkPath(state)).toBe(`/${path}`);
});

it('a link may name an e-mail address, but the address of its screen doesn’t', () => {
  const path = 'Lead/OTP?email=jo%40example.com&isRegistering=true';
  expect(findScreen(path)).toEqual(['OTP', { email: 'jo@example.com', isRegistering: true }]);
  const state = readLinkPath(path);
  expect(state && writeLinkPath(state)).toBe('/Lead/OTP?isRegistering=true');
});

it.each([
  // Mail services add parameters of their own, one of them perhaps twice.
  ['Client/Eat/Meal?utm_source=mail&mealId=7&utm_source=may', 'Client/Eat/Meal?mealId=7'],
  ['Client/Learn/Article/42?utm_source=mail', 'Client/Learn/Article/42'],
  ['Client/Settings/User/DeleteAccount?confirmed=true', 'Client/Settings/User/DeleteAccount'],
  ['Client/Eat/Meal?__proto__=1', 'Client/Eat/Meal'],
  // If these parameters were passed on, a stack would open the screen that they name.
  ['Client/Eat/Meal?screen=DevPanel', 'Client/Eat/Meal'],
  ['Client/Plan?screen=PlanWorkout', 'Client/Plan'],
  ['Client?state=%7B%7D', 'Client'],
])('the path %s opens the same as %s', (path, plain) => {
  const state = readLinkPath(path);
  expect(state).toEqual(readLinkPath(plain));
  expect(state && writeLinkPath(state)).toBe(`/${plain}`);
});

it.each([
  '',
  'Client/Training/PlanTraining',
  'Client/Plan/PlanWorkout',
  'Shared/DevPanel',
  'Client/Home/CoachTab',
  'client/home/runtab',
  'Client/../Shared/DevPanel',
  'override_feature/fr_coach/true',
  'Client/Eat/Meal?mealId=7&mealId=8',
  'Client/Eat/Meal?mealId=..%2F..%2Fme',
  'Client/Eat/Meal?mealId=%3Cscript%3E',
  `Client/Eat/Meal?mealId=${'7'.repeat(65)}`,
  'Client/Eat/ChangeMeal?type=constructor',
  'Client/Learn/Article/abc',
  'Client/Learn/Article/-1',
  'Client/Learn/Article/%E0%A4%A',
  'Client/Learn/Article/42?articleId=43',
  'Lead/OTP?isRegistering=1',
  'Lead/OTP?email=jo',
])('the path %j opens nothing', (path) => {
  expect(findScreen(path)).toBeUndefined();
});

it.each([
  [false, 'LearnTab'],
  [true, 'Home'],
  // The experiment service may also send a text.
  ['on', 'Home'],
])('the path of the Learn tab, if the coach’s feature is %j, opens the screen %s', (fr_coach, name) => {
  startStore(function* () {}, { experiments: { features: { fr_coach } } });
  expect(findScreen('/Client/Home/LearnTab')?.[0]).toBe(name);
});

it.each([
  [{ screen: 'Home', params: { screen: 'MeTab', params: { screen: 'Profile' } } }, '/Client/Home/MeTab'],
  [
    { screen: 'Plan', params: { screen: 'PlanWorkout', params: { data: { key: 'long_run' } } } },
    '/Client/Plan/PlanWorkout',
  ],
  [
    { screen: 'Learn', params: { screen: 'Article', params: { articleId: 42, preview: { id: 42 } } } },
    '/Client/Learn/Article/42',
  ],
])('the address of %j is %s', (params, address) => {
  expect(writeLinkPath({ routes: [{ name: 'Client', params }] })).toBe(address);
});
