import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RemoteImageTypes } from '@/constants/remoteImages';
import { getTarvoPhoto, type TarvoPhoto } from '@/utils/getTarvoPhoto';
import { isValidUrl } from '@/utils/urls';
import { LoadingBanner } from './LoadingBanner';
import { Shimmer } from './Shimmer';

interface RemoteImageProps extends Omit<ImageProps, 'source' | 'style' | 'onLoad' | 'onError'> {
  source?: TarvoPhoto | null;
  /** What is shown in its place until it has loaded. */
  type?: RemoteImageTypes;
  /** What the picture tells. Without it the picture is decoration, which screen readers pass over. */
  label?: string;
  onLoaded?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A picture from the backend. One that is missing, slow or broken shows its placeholder. */
export function RemoteImage({
  source,
  type = RemoteImageTypes.THUMBNAIL,
  label = '',
  onLoaded,
  style,
  ...props
}: RemoteImageProps) {
  const photo = getTarvoPhoto(source);
  const address = isValidUrl(photo) ? photo : undefined;
  const [loadedAddress, setLoadedAddress] = useState<string>();
  const isLoaded = address !== undefined && address === loadedAddress;

  return (
    <View style={[styles.box, style]}>
      {address && (
        <Image
          contentFit="cover"
          {...props}
          source={address}
          accessibilityLabel={label}
          accessibilityIgnoresInvertColors
          style={StyleSheet.absoluteFill}
          onLoad={() => {
            setLoadedAddress(address);
            onLoaded?.();
          }}
          onError={() => setLoadedAddress(undefined)}
        />
      )}
      {!isLoaded && type === RemoteImageTypes.BANNER && <LoadingBanner />}
      {!isLoaded && type === RemoteImageTypes.THUMBNAIL && <Shimmer />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
