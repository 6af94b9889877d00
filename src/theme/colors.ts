export const colors = {
  grey100: '#0F1219',
  grey75: '#595b61',
  grey50: '#787A80',
  grey25: '#babcbf',
  grey10: '#e6e8eb',
  grey5: '#f5f6f7',
  grey0: '#ffffff',
  primary100: '#0f9949',
  primary75: '#11ab51',
  primary10: '#edfaf3',
  activePrimary: '#2AF07D',
  red100: '#D85243',
  red20: '#F4D4D0',
  pink100: '#E053D2',
  pink80: '#FC5B8D',
  orange100: '#FFB858',
  orange20: '#FFF1DE',
  blue100: '#1776E5',
  blue20: '#D1E4F1',
  purple100: '#A136E2',
  purple20: '#ECD7F9',
  /** Cells and raised frames. */
  foreground: '#ffffff',
  /** Screens that show cards and cells; footer bars. */
  nbackground: '#f5f6f7',
  /** Plain white pages and headers. */
  background: '#ffffff',
  backgroundTransparent: '#ffffff00',
  /** Over the screen behind dialogs and the global spinner. */
  overlay: '#0F121AAA',
  /** Behind bottom sheets, which fade its opacity. */
  overlayFull: '#0F121A',
  black14: 'rgba(0,0,0,0.14)',
} as const;

/** Components take colours by key, never by value. */
export type ColorKey = keyof typeof colors;
