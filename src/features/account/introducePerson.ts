import { put, type SagaGenerator } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { GrowthbookClient } from '@/analytics/GrowthbookClient';
import { actions } from '@/core/actions';

/** Tells reports, experiments and the watch who is signed in. From now on they are nobody's lead. */
export function* introducePerson(code: string, email: string): SagaGenerator<void> {
  yield* put(actions.user.clearLead());
  Analytics.maybeSetUserId(code, email);
  GrowthbookClient.login(email, code);
  yield* put(actions.appleWatch.updateAppContext({ authenticated: true }));
}
