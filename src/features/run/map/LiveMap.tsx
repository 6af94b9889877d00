import { memo, useMemo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createGrowingLine } from './growLine';
import { RunMap } from './RunMap';
import { type Coordinate, endMarkers, type Sections, userMarker } from './runShapes';
import { useRunnerCamera } from './useRunnerCamera';

interface LiveMapProps {
  /**
   * The run so far, from its start. It may grow by a point a second for hours, with new lists each time: only the
   * latest minutes are drawn again.
   */
  sections?: Sections;
  /** Where the runner is now. Without it there is no dot. */
  position?: Coordinate;
  /** Whether the map stays with the runner. Moved away by hand, it comes back after a while. */
  isFollowing?: boolean;
  /** How much of the map is covered at its top. */
  topInset?: number;
  /** Give it a size: the map fills it. */
  style?: StyleProp<ViewStyle>;
}

const noSections: Sections = [];

/** The map of a run under way, or before it. */
export const LiveMap = memo(
  ({ sections = noSections, position, isFollowing = false, topInset, style }: LiveMapProps) => {
    const [growLine] = useState(createGrowingLine);
    const start = sections[0]?.[0];
    const startMarker = useMemo(() => endMarkers([{ coordinate: start }]), [start]);
    const runner = useMemo(() => userMarker(position), [position]);
    const { camera, lookAround } = useRunnerCamera(position ?? sections.at(-1)?.at(-1), isFollowing);

    return (
      <View
        style={[{ overflow: 'hidden' }, style]}
        // This is called at each touch, which the map doesn't report on all platforms. False leaves the touch to the
        // map.
        onStartShouldSetResponderCapture={() => {
          lookAround();
          return false;
        }}
      >
        <RunMap
          isMovable
          topInset={topInset}
          camera={camera}
          shapes={[...growLine(sections), startMarker, runner]}
        />
      </View>
    );
  },
);
