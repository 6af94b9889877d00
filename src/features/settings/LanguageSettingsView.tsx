import { useDispatch, useSelector } from 'react-redux';
import { languages } from '@/constants/languages';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { Routes } from '@/navigation/routes';
import { SavedChoice } from './SavedChoice';

export function LanguageSettingsView() {
  const t = useText('settings');
  const dispatch = useDispatch();
  return (
    <SavedChoice
      route={Routes.Language}
      title={t('language')}
      name="language"
      choices={Object.values(languages)}
      chosen={useSelector(selectors.user.getLocale)}
      onChoose={(id) => dispatch(actions.app.changeLanguage(languages[id], false))}
    />
  );
}
