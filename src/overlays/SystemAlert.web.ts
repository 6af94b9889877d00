import { GlobalDialog } from './GlobalDialog';
import type { SystemAsk } from './SystemAlert.types';

/** A browser has no alert with a choice of its own words. The app's dialog stands in. */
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
