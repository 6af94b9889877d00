import { configStore } from '../src/app/store';
import { actions } from '../src/core/actions';
import { pointAt } from './longRun';

/**
 * Fills the app's real storage with what somebody who has used it for years has on the phone, in the middle of a long
 * run.
 */
const { store, whenRestored, whenStored } = configStore();
const { location, freeRun, user, knowledge, streaks } = actions;

async function seed() {
  await whenRestored;
  store.dispatch(user.setWeightEntries(years(3).map((date, day) => ({ date, value: 90 - day / 60 }))));
  for (let id = 1; id <= 300; id++) store.dispatch(knowledge.addRatedArticle(id, 'positive'));
  for (let id = 1; id <= 50; id++) store.dispatch(streaks.addLostStreak({ id, current: id, goal: 60 }));
  await whenStored();
  store.dispatch(location.startTracking());
  store.dispatch(location.updateTrackableRun({ started: true }));
  for (let second = 1; second <= 4 * 3600; second++) {
    const point = pointAt(second);
    store.dispatch(
      location.updateTrackableRunLocation({
        location: point,
        distance: second * 2.8,
        lastAccurateLocation: point,
        elevationGain: 0.01,
      }),
    );
    store.dispatch(freeRun.setTime(second));
    await whenStored();
  }
  document.title = 'seeded';
}

const years = (count: number) =>
  Array.from({ length: count * 365 }, (_, day) => new Date(Date.UTC(2026, 4, 1 - day)).toISOString());

seed();
