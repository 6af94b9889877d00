import { Platform } from 'react-native';
import { PermissionIds } from '@/constants/permissions';
import type { DialogContent } from '@/overlays/GlobalDialog';

/**
 * What the app says before the system asks for a permission. The other permissions are asked for on screens that
 * explain them.
 */
export const permissionsBody: Partial<Record<PermissionIds, DialogContent>> = {
  [PermissionIds.LOCATION]: {
    imageSource: 'LocationPermissionHero',
    titleKey: 'permissions:needToTrackLocation',
    bodyKey:
      Platform.OS === 'android'
        ? 'permissions:weNeedToKnowYourLocationAndroid'
        : 'permissions:weNeedToKnowYourLocation',
    actionLabelKey: 'permissions:allowLocation',
  },
  [PermissionIds.LOCATION_ALWAYS]: {
    imageSource: 'AlwaysLocationPermissionHero',
    titleKey: 'permissions:locationMightNotWork',
    bodyKey: 'permissions:yourCurrentLocation',
    actionLabelKey: 'permissions:openSettings',
  },
  [PermissionIds.MOTION]: {
    imageSource: 'MotionPermissionHero',
    titleKey: 'permissions:needToTrackMotion',
    bodyKey: 'permissions:thisWillAllowToUseSteps',
    actionLabelKey: 'permissions:allowMotion',
  },
  [PermissionIds.NOTIFICATIONS]: {
    imageSource: 'NotificationsPermissionHero',
    titleKey: 'permissions:getWorkoutReminders',
    bodyKey: 'permissions:weDlikeToSendNotifications',
    actionLabelKey: 'permissions:enableNotifications',
  },
};
