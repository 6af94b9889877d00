export type HapticKind =
  | 'selection'
  | 'impactLight'
  | 'impactMedium'
  | 'impactHeavy'
  | 'notificationSuccess'
  | 'notificationWarning'
  | 'notificationError'
  | 'effectTick';

/** One short feedback for the hand; a phone without a haptic engine vibrates. */
export type Vibrate = (kind?: HapticKind) => void;
