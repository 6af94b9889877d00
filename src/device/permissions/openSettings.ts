import { call, put } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { t } from '@/locales';
import { permissions } from '@/platform/permissions';

/** No page can open the settings of its browser. There the person is told where they are, and this is false. */
export function* openSettings() {
  const isOpen = yield* call(permissions.openSettings);
  if (!isOpen) yield* put(actions.ui.addAlert({ title: t('permissions:inYourBrowser') }));
  return isOpen;
}
