import {
  AndroidHaptics,
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  performAndroidHapticsAsync,
  selectionAsync,
} from 'expo-haptics';
import { Platform } from 'react-native';
import type { HapticKind, Vibrate } from './haptics.types';

export type { HapticKind } from './haptics.types';

const feedbacks: Record<HapticKind, () => Promise<void>> = {
  selection: selectionAsync,
  impactLight: () => impactAsync(ImpactFeedbackStyle.Light),
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  impactHeavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
  notificationSuccess: () => notificationAsync(NotificationFeedbackType.Success),
  notificationWarning: () => notificationAsync(NotificationFeedbackType.Warning),
  notificationError: () => notificationAsync(NotificationFeedbackType.Error),
  effectTick: () =>
    Platform.OS === 'android' ? performAndroidHapticsAsync(AndroidHaptics.Clock_Tick) : selectionAsync(),
};

/** Nothing waits for a feedback, and nothing fails because the phone gave none. */
export const vibrate: Vibrate = (kind = 'selection') => {
  feedbacks[kind]().catch(() => {});
};
