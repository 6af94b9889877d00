import { reset } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { GlobalDialog } from '@/overlays/GlobalDialog';

/** Without a result. The home tabs have the ordinary first run by now. */
export const leaveAssessment = () => reset(Routes.HomeNavigator);

/** For who can't or won't show themselves to the camera. */
export function leaveWithoutCamera() {
  GlobalDialog.open({
    content: {
      titleKey: 'mlAssessment:youCanAlsoRun',
      bodyKey: 'mlAssessment:yourFirstRunShows',
      actionLabelKey: 'mlAssessment:runWithoutCamera',
    },
    showSecondaryButton: false,
    onHidden: leaveAssessment,
  });
}
