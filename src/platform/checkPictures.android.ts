import { PermissionsAndroid, Platform } from 'react-native';
import type { PhonePermissionStatus } from './permissions.types';

const { READ_MEDIA_IMAGES, READ_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;

/** Pictures have a permission of their own since Android 13. */
export async function checkPictures(): Promise<PhonePermissionStatus> {
  const isNew = Number(Platform.Version) >= 33;
  const isAllowed = await PermissionsAndroid.check(isNew ? READ_MEDIA_IMAGES : READ_EXTERNAL_STORAGE);
  return isAllowed ? 'granted' : 'denied';
}
