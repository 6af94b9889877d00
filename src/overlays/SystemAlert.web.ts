import { GlobalDialog } from './GlobalDialog';
import type { SystemAsk } from './SystemAlert.types';

/** A browser's own question can't have buttons with other words, so the app's dialog is shown instead. */
export const SystemAlert: SystemAsk = {
  ask: ({ title, message, accept, refuse }) => {
    GlobalDialog.open({
      content: {
        titleKey: title,
        bodyKey: message,
        actionLabelKey: accept.label,
        closeLabelKey: refuse.label,
      },
      onPress: accept.onPress,
      onCancel: refuse.onPress,
      closeOnPrimaryPress: true,
    });
  },
};
