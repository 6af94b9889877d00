import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Column } from '@/components';
import { ImageMapPlaceholder, Picture } from '@/components/images';
import { selectors } from '@/core/selectors';
import { screenHeight } from '@/theme/screen';
import { createPathCutter } from '../createPathCutter';
import { IndoorMapDisclaimer } from '../map/IndoorMapDisclaimer';
import { LiveMap } from '../map/LiveMap';
import { useRunnerPosition } from '../map/useRunnerPosition';
import { useFreeRunDimensions } from './useFreeRunDimensions';
import { useRunFigure } from './useRunFigure';

interface FreeRunMapProps {
  isFollowing: boolean;
  isSeen: boolean;
  /** Whether it reaches down to the smaller sheet of a pause. */
  isExpanded: boolean;
}

/** The way so far, or on a treadmill a notice that there is no map. */
export function FreeRunMap({ isExpanded, ...view }: FreeRunMapProps) {
  const { sheetSize, shrunkSheetSize } = useFreeRunDimensions();
  const useTreadmill = useSelector(selectors.user.getUseTreadmill);
  const height = screenHeight - sheetSize;
  const expandedHeight = screenHeight - shrunkSheetSize;
  if (!useTreadmill) return <OutdoorMap {...view} height={isExpanded ? expandedHeight : height} />;
  return (
    <View style={{ height: expandedHeight }}>
      <Picture image={ImageMapPlaceholder} fit="cover" style={StyleSheet.absoluteFill} />
      <Column justifyCenter height={height}>
        <IndoorMapDisclaimer />
      </Column>
    </View>
  );
}

function OutdoorMap({
  isFollowing,
  isSeen,
  height,
}: Omit<FreeRunMapProps, 'isExpanded'> & { height: number }) {
  const isAllowed = useSelector(selectors.permissions.isLocationGranted);
  const path = useRunFigure((state) => selectors.location.getTrackableRun(state)?.path, isSeen);
  const [cutPath] = useState(createPathCutter);
  const sections = useMemo(() => path && cutPath(path), [path, cutPath]);
  const position = useRunnerPosition(isSeen && isAllowed);
  return (
    <LiveMap
      sections={sections}
      position={position}
      isFollowing={isFollowing && isSeen && isAllowed}
      style={{ height }}
    />
  );
}
