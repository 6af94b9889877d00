import { call, put } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { t } from '@/locales';
import { permissions } from '@/platform/permissions';

/**
 * Opens the app's page in the system's settings. A web page can't open the settings of its browser: then the person is
 * told where to find them, and this returns false.
 */
export function* openSettings() {
  const isOpen = yield* call(permissions.openSettings);
  if (!isOpen) yield* put(actions.ui.addAlert({ title: t('permissions:inYourBrowser') }));
  return isOpen;
}
