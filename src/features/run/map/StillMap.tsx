import { memo, useMemo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type ColoredPoint, drawColoredPath } from './drawColoredPath';
import { fitCamera, type MapPadding } from './fitCamera';
import { RunMap } from './RunMap';
import { type Coordinate, type Sections, toPosition, userMarker } from './runShapes';

interface StillMapProps {
  /** The finished run, each point in the colour of its speed. */
  sections: Sections<ColoredPoint>;
  /** Where the person is now, if that should be shown. A map without any point of a run looks there. */
  position?: Coordinate;
  /** Kept free around the path. */
  padding: MapPadding;
  /** Without the names of streets and places. */
  hidesNames?: boolean;
  /** Give it a size: the map fills it. */
  style?: StyleProp<ViewStyle>;
}

/** The map of a finished run, with the whole path in sight. Hands don't move it: it stands on pages that scroll. */
export const StillMap = memo(({ sections, position, padding, hidesNames, style }: StillMapProps) => {
  const [size, setSize] = useState<{ width: number; height: number }>();
  const { top, right, bottom, left } = padding;
  const path = useMemo(() => drawColoredPath(sections), [sections]);
  const camera = useMemo(() => {
    const points = sections.flat();
    if (points.length === 0 && position) return { center: toPosition(position), zoom: 14 };
    return size && fitCamera(points, size, { top, right, bottom, left });
  }, [sections, position, size, top, right, bottom, left]);

  return (
    <View style={[{ overflow: 'hidden' }, style]} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {/* The key makes a new map when the number of lines changes: a map that is there can't take more or fewer. */}
      <RunMap
        key={path.length}
        hidesNames={hidesNames}
        camera={camera}
        shapes={[...path, userMarker(position)]}
      />
    </View>
  );
});
