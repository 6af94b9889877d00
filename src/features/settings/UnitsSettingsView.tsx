import { useDispatch, useSelector } from 'react-redux';
import { UnitSystems } from '@/constants/units';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { Routes } from '@/navigation/routes';
import { SavedChoice } from './SavedChoice';

export function UnitsSettingsView() {
  const t = useText('settings');
  const dispatch = useDispatch();
  return (
    <SavedChoice
      route={Routes.Units}
      title={t('units')}
      name="unit"
      choices={Object.values(UnitSystems).map((id) => ({ id, title: t(id) }))}
      chosen={useSelector(selectors.user.getUnitSystem)}
      onChoose={(unitSystem) => dispatch(actions.app.changeUnits(unitSystem))}
      explanation={t('changingYourUnit')}
    />
  );
}
