import type { HapticKind, Vibrate } from './haptics.types';

export type { HapticKind } from './haptics.types';

/** Milliseconds of vibration and pause, in turns. */
const patterns: Record<HapticKind, number | number[]> = {
  selection: 10,
  impactLight: 15,
  impactMedium: 25,
  impactHeavy: 40,
  notificationSuccess: [20, 60, 30],
  notificationWarning: [30, 80, 20],
  notificationError: [30, 50, 30, 50, 40],
  effectTick: 5,
};

/** Browsers complain about a page that vibrates before it was touched, and some can't vibrate at all. */
export const vibrate: Vibrate = (kind = 'selection') => {
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(patterns[kind]);
};
