import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { UnitSystems } from '@/constants/units';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';

/**
 * Changes the units, whether they were chosen here or on another phone. The app converts its own figures. Meals come
 * from the server in the person's units, so they are fetched again.
 */
export function* switchUnits(unit: UnitSystems | undefined): SagaGenerator<void> {
  const isKnown = Object.values(UnitSystems).some((known) => known === unit);
  if (!isKnown || unit === (yield* select(selectors.user.getUnitSystem))) return;
  yield* put(actions.user.updateUserSettings({ unit }));
  yield* put(actions.nutrition.setOutdated());
  if (yield* select(selectors.session.getSessionToken)) yield* put(actions.nutrition.refreshDay());
}
