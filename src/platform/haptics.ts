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

/** On Android, only this kind of feedback asks whether the person has switched off that of touches. */
const answerTouch = (kind: AndroidHaptics) =>
  Platform.OS === 'android' ? performAndroidHapticsAsync(kind) : selectionAsync();

const feedbacks: Record<HapticKind, () => Promise<void>> = {
  selection: () => answerTouch(AndroidHaptics.Virtual_Key),
  impactLight: () => impactAsync(ImpactFeedbackStyle.Light),
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  impactHeavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
  notificationSuccess: () => notificationAsync(NotificationFeedbackType.Success),
  notificationWarning: () => notificationAsync(NotificationFeedbackType.Warning),
  notificationError: () => notificationAsync(NotificationFeedbackType.Error),
  effectTick: () => answerTouch(AndroidHaptics.Clock_Tick),
};

/** Nothing waits for a feedback, and nothing fails because the phone gave none. */
export const vibrate: Vibrate = (kind = 'selection') => {
  feedbacks[kind]().catch(() => {});
};
