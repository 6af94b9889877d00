import { put, type SagaGenerator } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { GrowthbookClient } from '@/analytics/GrowthbookClient';
import { actions } from '@/core/actions';

/** Tells reports, experiments and the watch who is signed in. */
export function* introducePerson(code: string, email: string): SagaGenerator<void> {
  Analytics.maybeSetUserId(code, email);
  GrowthbookClient.login(email, code);
  yield* put(actions.appleWatch.updateAppContext({ authenticated: true }));
}
