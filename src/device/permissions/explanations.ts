import type { PermissionIds } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { GlobalDialog, type OpenDialog } from '@/overlays/GlobalDialog';
import { permissionsBody } from './permissionsBody';

interface Explanation {
  dialog: OpenDialog;
  hasGone: Promise<void>;
}

const open = new Map<PermissionIds, Explanation>();

/** The dialogs in front of the system's own. However many ask for a permission, its dialog is there once. */
export const explanations = {
  open(id: PermissionIds, isLast: boolean): Explanation {
    const explanation = open.get(id) ?? openDialog(id, isLast);
    open.set(id, explanation);
    return explanation;
  },

  /** The request that its button started has ended. */
  close: (id: PermissionIds) => open.get(id)?.dialog.close(),

  forget: (id: PermissionIds) => open.delete(id),
};

function openDialog(id: PermissionIds, isLast: boolean): Explanation {
  let leave = () => {};
  const hasGone = new Promise<void>((resolve) => {
    leave = resolve;
  });
  const dialog = GlobalDialog.open({
    content: {
      ...permissionsBody[id],
      closeLabelKey: 'permissions:dismiss',
      titleType: 'title_L',
      isGraphic: true,
    },
    onPress: actions.permissions.tryRequestPermission(id),
    onHidden: leave,
    closeOnPrimaryPress: false,
    closeWithBackground: isLast,
    waitsForOthers: true,
  });
  return { dialog, hasGone };
}
