import type { PhonePermissionStatus } from './permissions.types';

/** Only Android guards the pictures on the device with a permission to read its storage. */
export const checkPictures = async (): Promise<PhonePermissionStatus> => 'unavailable';
