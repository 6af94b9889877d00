import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RemoteImage, SCALABLE_IMAGE_HEADER_HEIGHT, Text } from '@/components';
import { ImageMapPlaceholder, Picture } from '@/components/images';
import { RemoteImageTypes } from '@/constants/remoteImages';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { width } from '@/theme/screen';
import { theme } from '@/theme/theme';
import type { TarvoPhoto } from '@/utils/getTarvoPhoto';
import { IndoorMapDisclaimer } from '../map/IndoorMapDisclaimer';
import { StillMap } from '../map/StillMap';

interface RunSummaryMapProps {
  /** Of a finished or a past run. */
  pathId?: string;
  /** Shown where there is no map. */
  fallbackPhotoUrl?: TarvoPhoto | null;
  /** The run is still being loaded. */
  isLoading?: boolean;
  treadmillMode?: boolean;
  mapHeight?: number;
  /** How much higher the map is than the part of it in which the path lies. */
  heightOffset?: number;
  hideStreetNamesAndroid?: boolean;
}

/** The path of a run in the colours of its speed, or what stands in its place. */
export const RunSummaryMap = memo(function RunSummaryMap({
  pathId = '',
  fallbackPhotoUrl,
  isLoading = false,
  treadmillMode = false,
  mapHeight = SCALABLE_IMAGE_HEADER_HEIGHT,
  heightOffset = 0,
  hideStreetNamesAndroid = false,
}: RunSummaryMapProps) {
  const t = useText('postRun');
  const run = useSelector(selectors.run.getProcessedRun(pathId));
  const position = useSelector(selectors.location.getLastFetchedLocation);
  const sections = run?.processedPoints;
  const frame = { width: '100%', height: mapHeight + heightOffset } as const;

  if (!treadmillMode && sections?.some(({ length }) => length > 0)) {
    const padding = { left: side, right: side, top: top - heightOffset, bottom: side / 2 };
    return (
      <StillMap
        sections={sections}
        position={position}
        padding={padding}
        hidesNames={hideStreetNamesAndroid}
        style={frame}
      />
    );
  }
  if (fallbackPhotoUrl) {
    return <RemoteImage source={fallbackPhotoUrl} type={RemoteImageTypes.BANNER} style={frame} />;
  }
  const isComing = isLoading || run?.isProcessedPath === false;
  return (
    <View style={[frame, styles.placeholder]}>
      <Picture image={ImageMapPlaceholder} fit="cover" style={StyleSheet.absoluteFill} />
      {treadmillMode && <IndoorMapDisclaimer />}
      {!treadmillMode && !isComing && <Text type="text_M_Em">{t('noData')}</Text>}
    </View>
  );
});

const side = width * 0.15;
/** The path stays clear of the clock and the camera of the phone. */
const top = Math.max(side / 2, theme.headers.inner);

const styles = StyleSheet.create({
  placeholder: { alignItems: 'center', justifyContent: 'center' },
});
