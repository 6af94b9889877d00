import { fire } from './callbackOrActions';
import type { DialogHandle } from './Dialog';
import type { DialogHost, DialogOptions } from './GlobalDialog';

interface Opening {
  options: DialogOptions;
  /** True when the dialog has left. Its dimmed background may still be there. */
  hasGone?: boolean;
}

interface DialogView {
  draw: (options: DialogOptions) => void;
  getDialog: () => DialogHandle | null;
}

/** Decides which of the dialogs that workflows open is shown, and when. */
export function createDialogService({ draw, getDialog }: DialogView) {
  /** The first dialog is on the screen, and the others come after it. */
  let line: Opening[] = [];

  const show = (opening: Opening, others: Opening[]) => {
    line = [opening, ...others];
    draw(opening.options);
    getDialog()?.open();
  };

  const close = (opening: Opening | undefined, forceBackground = false) => {
    if (!opening || !line.includes(opening)) return;
    if (opening === line[0]) getDialog()?.close(forceBackground);
    else {
      line = line.filter((other) => other !== opening);
      fire(opening.options.onHidden);
    }
  };

  /** The dialog on the screen, or the one that takes its place as soon as it has left. */
  const getCurrent = () => {
    const [first, second] = line;
    return second && !second.options.waitsForOthers ? second : first;
  };

  const host: DialogHost = {
    open(options) {
      const opening: Opening = { options };
      const [first, ...others] = line;
      const patient = others.filter((other) => other.options.waitsForOthers);
      if (!first || first.hasGone) show(opening, others);
      else if (options.waitsForOthers) line.push(opening);
      else if (getDialog()?.isLeaving()) line = [first, opening, ...patient];
      else show(opening, first.options.waitsForOthers ? [first, ...patient] : patient);
      return { close: (forceBackground) => close(opening, forceBackground) };
    },

    close(forceBackground) {
      if (forceBackground) line = line.slice(0, 1);
      close(getCurrent(), forceBackground);
    },

    clear() {
      const [first] = line;
      if (!first || !(first.hasGone || getDialog()?.isLeaving())) return;
      const { onPress, onCancel, onHidden, ...look } = first.options;
      first.options = look;
    },
  };

  function handleHidden() {
    const [gone, ...others] = line;
    if (!gone) return;
    gone.hasGone = true;
    fire(gone.options.onHidden);
    // `onHidden` may have opened the next dialog already.
    const [next, ...rest] = others;
    if (line[0] === gone && next) show(next, rest);
  }

  return { host, handleHidden };
}
