import type { PermissionIds } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { GlobalDialog, type OpenDialog } from '@/overlays/GlobalDialog';
import { permissionsBody } from './permissionsBody';

interface Explanation {
  dialog: OpenDialog;
  hasGone: Promise<void>;
}

const open = new Map<PermissionIds, Explanation>();

/**
 * The app's own dialogs, which explain a permission before the system asks for it. If several workflows ask for the
 * same permission, its dialog opens only once.
 */
export const explanations = {
  open(id: PermissionIds, isLast: boolean, isRough: boolean): Explanation {
    const explanation = open.get(id) ?? openDialog(id, isLast, isRough);
    open.set(id, explanation);
    return explanation;
  },

  /** Called when the request that the dialog's button started has ended. */
  close: (id: PermissionIds) => open.get(id)?.dialog.close(),

  forget: (id: PermissionIds) => open.delete(id),
};

function openDialog(id: PermissionIds, isLast: boolean, isRough: boolean): Explanation {
  let leave = () => {};
  const hasGone = new Promise<void>((resolve) => {
    leave = resolve;
  });
  const dialog = GlobalDialog.open({
    content: {
      ...permissionsBody[id],
      ...(isRough && { bodyKey: 'permissions:turnOnPreciseLocation' }),
      closeLabelKey: 'permissions:dismiss',
      titleType: 'title_L',
      isGraphic: true,
    },
    onPress: actions.permissions.tryRequestPermission(id),
    onHidden: leave,
    closeWithBackground: isLast,
    waitsForOthers: true,
  });
  return { dialog, hasGone };
}
