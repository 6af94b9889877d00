import { useEffect, useRef, useState } from 'react';
import { G, Image, LinearGradient, Rect, Stop, Text } from 'react-native-svg';
import { useSelector } from 'react-redux';
import { TarvoLogo } from '@/components/images/drawings/TarvoLogo';
import { selectors } from '@/core/selectors';
import { drawRunPicture } from '@/features/run/map/drawRunPicture';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { useText } from '@/locales';
import { PICTURE_SIDE, PictureToShare, type PictureToShareHandle } from '@/platform/sharePicture';
import type { FormattedRunMetrics } from '@/records/run';
import { theme } from '@/theme/theme';

interface CapturableWorkoutHistoryProps {
  pathId: string;
  formatted: Pick<FormattedRunMetrics, 'trackingTime' | 'distance' | 'pace'>;
  /** When this becomes true, the picture is drawn and shared. Then `onShared` is called, also after a failure. */
  isSharing: boolean;
  onShared: () => void;
}

/** The square picture of a past run that people send to others. It isn't seen on the screen. */
export function CapturableWorkoutHistory({
  pathId,
  formatted,
  isSharing,
  onShared,
}: CapturableWorkoutHistoryProps) {
  const picture = useRef<PictureToShareHandle>(null);
  const run = useSelector(selectors.run.getValidProcessedRun(pathId));
  const [map, setMap] = useState<string>();
  const [isMapLoaded, setIsMapLoaded] = useState(false);
  const isMapMissing = isSharing && !map;
  const isDue = isSharing && isMapLoaded;

  // A failure isn't reported: the person sees that the button is there again.
  const end = useLatestCallback(onShared);
  const drawMap = useLatestCallback(() => drawRunPicture(run?.processedPoints ?? [], mapSize, mapPadding));
  useEffect(() => {
    if (isMapMissing) drawMap().then(setMap, end);
  }, [isMapMissing, drawMap, end]);
  useEffect(() => {
    if (isDue) picture.current?.share().then(end, end);
  }, [isDue, end]);

  return (
    <PictureToShare ref={picture}>
      {map && (
        <Image href={map} width={PICTURE_SIDE} height={PICTURE_SIDE} onLoad={() => setIsMapLoaded(true)} />
      )}
      <Shades />
      <G transform={`translate(${PICTURE_SIDE - 36 - 235 * logoScale} 36) scale(${logoScale})`}>
        <TarvoLogo ink={theme.colors.grey0} />
      </G>
      <Figures {...formatted} />
    </PictureToShare>
  );
}

/** In layout points. Most phones draw each of them with three pixels a side. */
const mapSize = { width: PICTURE_SIDE / 3, height: PICTURE_SIDE / 3 };
/** Keeps the path away from the logo and the figures. */
const mapPadding = { top: 56, right: 40, bottom: 96, left: 40 };
const logoScale = 0.7;

/** Darkens the upper and the lower edge, so that the logo and the figures can be read. */
function Shades() {
  const { grey100 } = theme.colors;
  return (
    <>
      <LinearGradient id="runShade" x1={0} y1={0} x2={0} y2={1}>
        <Stop offset={0} stopColor={grey100} stopOpacity={0.5} />
        <Stop offset={0.3} stopColor={grey100} stopOpacity={0.05} />
        <Stop offset={0.65} stopColor={grey100} stopOpacity={0.05} />
        <Stop offset={1} stopColor={grey100} stopOpacity={0.85} />
      </LinearGradient>
      <Rect width={PICTURE_SIDE} height={PICTURE_SIDE} fill="url(#runShade)" />
    </>
  );
}

function Figures({ trackingTime, distance, pace }: CapturableWorkoutHistoryProps['formatted']) {
  const t = useText('postRun');
  // Each figure has room for the longest value that it may have: a whole day, hundreds of kilometres, the pace of a
  // walk.
  const figures = [
    { value: trackingTime, name: t('time'), x: 240 },
    { value: distance, name: t('distance'), x: 570 },
    { value: pace, name: t('avgPace'), x: 860 },
  ];
  const look = { fill: theme.colors.grey0, textAnchor: 'middle' } as const;
  return figures.map(({ value, name, x }) => (
    <G key={name}>
      <Text {...look} x={x} y={PICTURE_SIDE - 120} fontFamily={theme.text.title_M.fontFamily} fontSize={56}>
        {value}
      </Text>
      <Text {...look} x={x} y={PICTURE_SIDE - 72} fontFamily={theme.text.text_M.fontFamily} fontSize={34}>
        {name}
      </Text>
    </G>
  ));
}
