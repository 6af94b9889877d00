import type { UnknownAction } from '@reduxjs/toolkit';
import type { IconSet } from '@/components/icons';
import type { TextValues } from '@/locales';
import type { ColorKey } from '@/theme/theme';
import type { ActionList, CallbackOrActions } from './callbackOrActions';
import type { SpecialContent } from './sheetContents';

export { BottomModalSpecialContentTypes } from './sheetContents';

export const BottomModalTypes = {
  /** A question or notice with its buttons. */
  DEFAULT: 0,
  /** A list to choose from, or a picker. */
  PLAIN: 1,
} as const;
export type BottomModalTypes = (typeof BottomModalTypes)[keyof typeof BottomModalTypes];

/** The rows of a list. */
export const BottomModalListItem = {
  /** Each row does something when it is pressed. */
  MENU: 0,
  /** One row is marked as the chosen one. */
  CONTROL: 1,
} as const;
export type BottomModalListItem = (typeof BottomModalListItem)[keyof typeof BottomModalListItem];

type OptionKey = string | number;

export interface BottomModalOption<Key extends OptionKey = OptionKey> {
  key: Key;
  /** Already translated. */
  label: string;
}

/** Each text is a key with its namespace ("planView:backOnTrack"), or already translated. */
export type BottomModalOptions<Key extends OptionKey = OptionKey> = SheetOptions<Key> &
  (SpecialContent | { specialTopContentType?: undefined; specialContentProps?: undefined });

/** What `update` can change in an open sheet: everything but its picker. */
export interface SheetOptions<Key extends OptionKey = OptionKey> {
  type?: BottomModalTypes;
  /** What a screen reader says of a sheet that has neither header nor title. */
  label?: string;

  header?: string;
  showCloseIcon?: boolean;
  headerIcon?: IconSet;
  headerIconColor?: ColorKey;

  icon?: IconSet;
  iconColor?: ColorKey;
  title?: string;
  titleArguments?: TextValues;
  body?: string;
  bodyArguments?: TextValues;
  caption?: string;
  /** True if the caption is a key. Otherwise it is shown as it is. */
  translateCaption?: boolean;

  /** "OK" by default. */
  buttonLabel?: string;
  closeOnPrimary?: boolean;
  buttonActions?: ActionList;
  /** Called after `buttonActions` were dispatched. */
  buttonCallback?: () => void;
  /** The analytics event that is logged when the primary button is pressed. */
  buttonEvent?: string;

  /** Without it there is no secondary button. */
  secondaryButtonLabel?: string;
  secondaryButtonLabelArguments?: TextValues;
  closeOnSecondary?: boolean;
  secondaryButtonCallbackOrActions?: CallbackOrActions;

  /** Dispatched when the sheet has closed, unless its primary button was pressed. */
  cancelActions?: ActionList;

  /** The list of a PLAIN sheet. */
  options?: readonly BottomModalOption<Key>[];
  listItemType?: BottomModalListItem;
  /**
   * Makes the action that is dispatched when a MENU row is pressed. The workflow that handles the action has to close
   * the sheet.
   */
  optionSelectAction?(key: Key): UnknownAction;
  controlItemSelectedKey?: Key;
  /** Called when a CONTROL row is pressed. The sheet then closes by itself. */
  controlItemSelectCallback?(key: Key): void;
}

/** One sheet that was opened. Its operations do nothing once it has gone or another has taken its place. */
export interface OpenSheet {
  /** Whether the person still sees it. */
  isOpen: () => boolean;
  /** Changes these options of the sheet, and leaves all others as they are. */
  update: (options: SheetOptions) => void;
  /** While the sheet is loading, its primary button shows a spinner, and neither button can be pressed. */
  setLoading: (isLoading: boolean) => void;
  close: () => void;
}

export interface SheetHost {
  open: (options: BottomModalOptions) => OpenSheet;
  current: () => OpenSheet;
}

let host: SheetHost | undefined;
const noSheet: OpenSheet = { isOpen: () => false, update: () => {}, setLoading: () => {}, close: () => {} };

const current = (): OpenSheet => host?.current() ?? noSheet;

/**
 * The bottom sheet above all screens, which any workflow can open. `BottomModalView` draws it: without that view,
 * nothing happens.
 */
export const BottomModal = {
  /**
   * If a sheet is open, the new one takes its place without sliding in. If a sheet is just closing, the new one slides
   * in after it.
   */
  open: <Key extends OptionKey>(options: BottomModalOptions<Key> = {}): OpenSheet =>
    host?.open(options) ?? noSheet,

  /**
   * The sheet that is open now. A workflow asks for it at its start, so that it can close this very sheet when its
   * request has ended. By then, the person may have opened another one.
   */
  current,

  /** These three act on the sheet that is open when they are called. */
  update: <Key extends OptionKey>(options: SheetOptions<Key> = {}) => current().update(options),
  setLoading: (isLoading: boolean) => current().setLoading(isLoading),
  close: () => current().close(),
};

export function setSheetHost(newHost: SheetHost | undefined) {
  host = newHost;
}
