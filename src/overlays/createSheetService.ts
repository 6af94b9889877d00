import { Analytics } from '@/analytics/Analytics';
import type { BottomModalOptions, OpenSheet, SheetHost } from './BottomModal';
import { fire } from './callbackOrActions';

export interface ShownSheet {
  id: number;
  /**
   * The id of the first sheet that was drawn in this frame. A sheet that takes the place of another one is drawn in the
   * same frame, which has slid in already.
   */
  frame: number;
  options: BottomModalOptions;
  isLoading: boolean;
}

interface SheetView {
  draw: (sheet: ShownSheet | undefined) => void;
  /**
   * Lets the sheet slide out, and `handleClosed` is called afterwards. Returns false if nothing is on the screen yet.
   */
  slideOut: () => boolean;
  /** Tells the picker in the sheet to save its choice. */
  savePicker: () => void;
}

/** Decides which of the sheets that workflows and screens open is shown, and what follows from its buttons. */
export function createSheetService({ draw, slideOut, savePicker }: SheetView) {
  let lastId = 0;
  let shown: ShownSheet | undefined;
  /** The sheet that was opened while the shown one slides out. It comes next. */
  let next: ShownSheet | undefined;
  /** A sheet that was pulled down can still be pulled up again. One that was closed can't. */
  let leaving: 'pulled' | 'closed' | undefined;
  /** The sheet whose primary button was pressed. */
  let confirmedId: number | undefined;

  const show = (sheet: ShownSheet | undefined) => {
    shown = sheet;
    draw(sheet);
  };

  const change = (id: number, getChanges: (sheet: ShownSheet) => Partial<ShownSheet>) => {
    if (next?.id === id) next = { ...next, ...getChanges(next) };
    else if (shown?.id === id) show({ ...shown, ...getChanges(shown) });
  };

  const close = (id: number | undefined) => {
    if (next && next.id === id) {
      const { cancelActions } = next.options;
      next = undefined;
      fire(cancelActions);
    } else if (shown && shown.id === id && leaving !== 'closed') {
      leaving = 'closed';
      if (!slideOut()) handleClosed(shown.frame);
    }
  };

  const toOpenSheet = (id: number | undefined): OpenSheet => ({
    isOpen: () => id !== undefined && (next?.id === id || (shown?.id === id && leaving !== 'closed')),
    update: (options) => id && change(id, (sheet) => ({ options: { ...sheet.options, ...options } })),
    setLoading: (isLoading) => id && change(id, () => ({ isLoading })),
    close: () => close(id),
  });

  const host: SheetHost = {
    open(options) {
      lastId += 1;
      const sheet = { id: lastId, frame: lastId, options, isLoading: false };
      if (leaving) next = sheet;
      else show(shown ? { ...sheet, frame: shown.frame } : sheet);
      return toOpenSheet(lastId);
    },
    current: () => toOpenSheet((next ?? shown)?.id),
  };

  function handleClosed(frame: number) {
    if (shown?.frame !== frame) return;
    const { id, options } = shown;
    savePicker();
    leaving = undefined;
    show(next);
    next = undefined;
    if (confirmedId !== id) fire(options.cancelActions);
  }

  function handlePull(isDownwards: boolean) {
    if (leaving === 'closed') return;
    leaving = isDownwards ? 'pulled' : undefined;
    if (isDownwards || !next || !shown) return;
    show({ ...next, frame: shown.frame });
    next = undefined;
  }

  function pressPrimary() {
    if (!shown || leaving) return;
    const { id, options } = shown;
    confirmedId = id;
    if (options.closeOnPrimary ?? true) close(id);
    fire(options.buttonActions);
    options.buttonCallback?.();
    if (options.buttonEvent) Analytics.maybeLogCustomEvent(options.buttonEvent);
  }

  function pressSecondary() {
    if (!shown || leaving) return;
    const { id, options } = shown;
    if (options.closeOnSecondary ?? true) close(id);
    fire(options.secondaryButtonCallbackOrActions);
  }

  function chooseMenuItem(key: string | number) {
    if (shown && !leaving) fire(shown.options.optionSelectAction?.(key));
  }

  /** After a choice in a list, the sheet disappears at once, without sliding out. */
  function chooseControlItem(key: string | number) {
    if (!shown || leaving) return;
    const { id, options } = shown;
    options.controlItemSelectCallback?.(key);
    if (shown?.id === id) handleClosed(shown.frame);
  }

  return {
    host,
    handleClosed,
    handlePull,
    pressClose: () => close(shown?.id),
    pressPrimary,
    pressSecondary,
    chooseMenuItem,
    chooseControlItem,
  };
}
