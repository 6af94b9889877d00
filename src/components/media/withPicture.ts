import { Platform } from 'react-native';

/**
 * The address of a clip. An iPhone's browser loads no picture of a clip that stands still, unless the address names a
 * moment. The app only plays a clip that has a picture.
 */
export const withPicture = <Address extends string | number>(address: Address) =>
  Platform.OS === 'web' ? `${address}#t=0.001` : address;
