import type { ImageName } from '@/components/images';
import type { DialogGraphics } from '@/constants/dialogs';
import type { TextValues } from '@/locales';
import type { TypefaceKey } from '@/theme/theme';
import type { CallbackOrActions } from './callbackOrActions';

/** Texts are keys with their namespace ("workoutsView:resume"), or finished texts. */
export interface DialogContent {
  titleKey?: string;
  titleArguments?: TextValues;
  titleType?: TypefaceKey;
  bodyKey?: string;
  bodyArguments?: TextValues;
  actionLabelKey?: string;
  actionLabelArguments?: TextValues;
  /** "Close", unless it says something else. */
  closeLabelKey?: string;
  imageSource?: ImageName;
  /** The wider card of dialogs that live from their picture. */
  isGraphic?: boolean;
  dialogGraphic?: DialogGraphics;
}

/** Only the first answer to a dialog counts. */
export interface DialogOptions {
  content?: DialogContent;
  /** Follows the primary button. */
  onPress?: CallbackOrActions;
  /** Follows the secondary button alone: closing from code is no refusal. */
  onCancel?: CallbackOrActions;
  /** Follows once the dialog has gone, whichever way. `GlobalDialog.clear()` before that takes it back. */
  onHidden?: CallbackOrActions;
  /**
   * The dialog leaves, then `onPress` follows. Without it, the dialog stays until the workflow that `onPress` starts
   * closes it, however that ends, or the secondary button does, without `onCancel`.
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
  /** Forced, the dimmed background goes too. */
  close: (forceBackground?: boolean) => void;
}

export interface DialogHost {
  open: (options: DialogOptions) => OpenDialog;
  current: () => OpenDialog;
  close: (forceBackground: boolean) => void;
  clear: () => void;
}

let host: DialogHost | undefined;
const noDialog: OpenDialog = { close: () => {} };

/** The one dialog above all screens. Without the view that draws it, nothing happens. */
export const GlobalDialog = {
  /** Takes the place of the dialog that is open; one that is just closing leaves first. */
  open: (options: DialogOptions = {}): OpenDialog => host?.open(options) ?? noDialog,

  /** The dialog that is open now, for a workflow that closes it later: by then it may be another one. */
  current: (): OpenDialog => host?.current() ?? noDialog,

  /** Closes whichever dialog is open. Forced, as at sign-out, also those that wait, and the background. */
  close: (forceBackground = false) => host?.close(forceBackground),

  /** Forgets the reactions of a dialog that is closing or has gone. */
  clear: () => host?.clear(),
};

export function setDialogHost(newHost: DialogHost | undefined) {
  host = newHost;
}
