import { reset } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { GlobalDialog } from '@/overlays/GlobalDialog';

/** Without a result. The home tabs have the ordinary first run by now. */
export const leaveAssessment = () => reset(Routes.HomeNavigator);

/** For who can't or won't show themselves to the camera. Where only the settings can allow it, they are the other way. */
export function leaveWithoutCamera(openSettings?: () => void) {
  GlobalDialog.open({
    content: {
      titleKey: 'mlAssessment:youCanAlsoRun',
      bodyKey: 'mlAssessment:yourFirstRunShows',
      actionLabelKey: 'mlAssessment:runWithoutCamera',
      closeLabelKey: 'permissions:openSettings',
    },
    showSecondaryButton: openSettings !== undefined,
    onPress: leaveAssessment,
    onCancel: openSettings,
  });
}
