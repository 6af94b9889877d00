import { reset } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { GlobalDialog } from '@/overlays/GlobalDialog';

/** Leaves the assessment without a result. The home tabs then offer the ordinary first run. */
export const leaveAssessment = () => reset(Routes.HomeNavigator);

/**
 * Offers the ordinary first run to people who can't or don't want to use the camera. `openSettings` is for those who
 * have blocked the camera: it becomes the second choice.
 */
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
    closeOnPrimaryPress: true,
  });
}
