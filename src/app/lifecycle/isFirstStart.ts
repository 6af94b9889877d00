import { type SagaGenerator, select } from 'typed-redux-saga';
import { selectors } from '@/core/selectors';

/** Whoever is signed in has used the app before, even if the record of earlier starts is lost. */
export function* isFirstStart(): SagaGenerator<boolean> {
  if (yield* select(selectors.session.getSessionToken)) return false;
  return yield* select(selectors.app.getIsNewInstall);
}
