import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { UnitSystems } from '@/constants/units';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';

/**
 * Whatever is measured for the person follows their units: on the phone at once, and the meals, which the server
 * measures, as soon as they have come again. For who chooses units here, and for who has done so on another phone.
 */
export function* switchUnits(unit: UnitSystems | undefined): SagaGenerator<void> {
  const isKnown = Object.values(UnitSystems).some((known) => known === unit);
  if (!isKnown || unit === (yield* select(selectors.user.getUnitSystem))) return;
  yield* put(actions.user.updateUserSettings({ unit }));
  yield* put(actions.nutrition.setOutdated());
  if (yield* select(selectors.session.getSessionToken)) yield* put(actions.nutrition.refreshDay());
}
