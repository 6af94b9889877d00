import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { t } from '@/locales';
import { reset } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';

/** Without a result. The home tabs have the ordinary first run by now. */
export const leaveAssessment = () => reset(Routes.HomeNavigator);

/** For who can't or won't show themselves to the camera. */
export function leaveWithoutCamera() {
  leaveAssessment();
  dispatch(
    actions.ui.addAlert({
      title: t('mlAssessment:youCanAlsoRun'),
      body: t('mlAssessment:yourFirstRunShows'),
    }),
  );
}
