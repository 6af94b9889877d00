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
  /** Leads on. */
  MENU: 0,
  /** Shows which one is chosen. */
  CONTROL: 1,
} as const;
export type BottomModalListItem = (typeof BottomModalListItem)[keyof typeof BottomModalListItem];

type OptionKey = string | number;

export interface BottomModalOption<Key extends OptionKey = OptionKey> {
  key: Key;
  /** Shown as it stands. */
  label: string;
}

/** Texts are keys with their namespace ("planView:backOnTrack"), or finished texts. */
export type BottomModalOptions<Key extends OptionKey = OptionKey> = SheetOptions<Key> &
  (SpecialContent | { specialTopContentType?: undefined; specialContentProps?: undefined });

/** Everything but the picker, which stays as long as its sheet. */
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
  /** False: the caption is shown as it stands. */
  translateCaption?: boolean;

  /** "OK", unless it says something else. */
  buttonLabel?: string;
  closeOnPrimary?: boolean;
  buttonActions?: ActionList;
  /** Follows the actions. */
  buttonCallback?: () => void;
  /** The analytics event of the primary button. */
  buttonEvent?: string;

  /** Without it there is no secondary button. */
  secondaryButtonLabel?: string;
  secondaryButtonLabelArguments?: TextValues;
  closeOnSecondary?: boolean;
  secondaryButtonCallbackOrActions?: CallbackOrActions;

  /** Follow when the sheet has closed without its primary button having been pressed. */
  cancelActions?: ActionList;

  /** The list of a PLAIN sheet. */
  options?: readonly BottomModalOption<Key>[];
  listItemType?: BottomModalListItem;
  /** Makes the action that a MENU row dispatches. Its workflow closes the sheet. */
  optionSelectAction?(key: Key): UnknownAction;
  controlItemSelectedKey?: Key;
  /** Follows the choice of a CONTROL row, which also closes the sheet. */
  controlItemSelectCallback?(key: Key): void;
}

/** One sheet that was opened. Its operations do nothing once it has gone or another has taken its place. */
export interface OpenSheet {
  /** Whether the person still sees it. */
  isOpen: () => boolean;
  /** Lays these options over the sheet's own. */
  update: (options: SheetOptions) => void;
  /** The primary button shows a spinner, and both buttons take no presses. It ends with the sheet. */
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

/** The one bottom sheet above all screens. Without the view that draws it, nothing happens. */
export const BottomModal = {
  /** Takes the place of the sheet that is open, in place; one that is just closing leaves first. */
  open: <Key extends OptionKey>(options: BottomModalOptions<Key> = {}): OpenSheet =>
    host?.open(options) ?? noSheet,

  /**
   * The sheet that is open now. A workflow asks for it when it starts and closes this one when its request has
   * ended: by then the person may have opened another.
   */
  current,

  /** These three mean whichever sheet is open at the moment of the call. */
  update: <Key extends OptionKey>(options: SheetOptions<Key> = {}) => current().update(options),
  setLoading: (isLoading: boolean) => current().setLoading(isLoading),
  close: () => current().close(),
};

export function setSheetHost(newHost: SheetHost | undefined) {
  host = newHost;
}
