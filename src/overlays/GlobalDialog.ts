import type { ImageName } from '@/components/images';
import type { DialogGraphics } from '@/constants/dialogs';
import type { TextValues } from '@/locales';
import type { TypefaceKey } from '@/theme/theme';
import type { CallbackOrActions } from './callbackOrActions';

/** Each text is a key with its namespace ("workoutsView:resume"), or already translated. */
export interface DialogContent {
  titleKey?: string;
  titleArguments?: TextValues;
  titleType?: TypefaceKey;
  bodyKey?: string;
  bodyArguments?: TextValues;
  actionLabelKey?: string;
  actionLabelArguments?: TextValues;
  /** "Close" by default. */
  closeLabelKey?: string;
  imageSource?: ImageName;
  /** Makes the card wider, for dialogs in which the picture matters most. */
  isGraphic?: boolean;
  dialogGraphic?: DialogGraphics;
}

/** Only the first answer to a dialog counts. */
export interface DialogOptions {
  content?: DialogContent;
  /** What happens when the primary button is pressed. */
  onPress?: CallbackOrActions;
  /** What happens when the secondary button is pressed. Nothing of it happens when the code closes the dialog. */
  onCancel?: CallbackOrActions;
  /** What happens when the dialog has gone, however it was closed. */
  onHidden?: CallbackOrActions;
  /**
   * True: the dialog leaves before `onPress` happens. False: it stays, and the workflow that `onPress` starts has to
   * close it, even if that workflow fails. Until then the person can close it with the secondary button, and `onCancel`
   * doesn't happen.
   */
  closeOnPrimaryPress?: boolean;
  /** False: the dimmed background stays for the next dialog, or until `close(true)`. */
  closeWithBackground?: boolean;
  showSecondaryButton?: boolean;
  /** Waits until the dialog that is open has been answered, instead of taking its place. */
  waitsForOthers?: boolean;
}

/** One dialog that was opened. Closing it does nothing once it has gone or another has taken its place. */
export interface OpenDialog {
  /** With `forceBackground`, the dimmed background goes in any case. */
  close: (forceBackground?: boolean) => void;
}

export interface DialogHost {
  open: (options: DialogOptions) => OpenDialog;
  close: (forceBackground: boolean) => void;
  clear: () => void;
}

let host: DialogHost | undefined;
const noDialog: OpenDialog = { close: () => {} };

/**
 * The dialog above all screens, which any workflow can open. `GlobalDialogView` draws it: without that view, nothing
 * happens.
 */
export const GlobalDialog = {
  /** Takes the place of the dialog that is open. If a dialog is just closing, the new one opens after it. */
  open: (options: DialogOptions = {}): OpenDialog => host?.open(options) ?? noDialog,

  /**
   * Closes the dialog that is open. With `forceBackground`, as at sign-out, the dialogs that wait and the dimmed
   * background go, too.
   */
  close: (forceBackground = false) => host?.close(forceBackground),

  /** For a dialog that is closing or has gone: what would still happen because of it doesn't happen any more. */
  clear: () => host?.clear(),
};

export function setDialogHost(newHost: DialogHost | undefined) {
  host = newHost;
}
