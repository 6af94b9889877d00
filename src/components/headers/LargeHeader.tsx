import { type ComponentType, memo, type Ref } from 'react';
import { type Text as PlatformText, StatusBar, StyleSheet } from 'react-native';
import { FetchLoader } from '@/components/indicators/FetchLoader';
import { Row } from '@/components/layout/Row';
import { Text } from '@/components/text/Text';
import { width } from '@/theme/screen';
import { AnimatedHeaderBase, type AnimatedHeaderBaseProps } from './AnimatedHeaderBase';
import { LARGE_HEADER_HEIGHT } from './heights';
import { useSpokenTitle } from './useSpokenTitle';

interface LargeHeaderProps extends Pick<AnimatedHeaderBaseProps, 'scrollValue' | 'transparentBackground'> {
  title: string;
  titleRef?: Ref<PlatformText>;
  /** Stands at the other end of the title's line. */
  RightAccessory?: ComponentType;
  isLoading?: boolean;
}

/** The title of a top-level screen. */
export const LargeHeader = memo(function LargeHeader({
  title,
  titleRef,
  RightAccessory,
  scrollValue,
  transparentBackground,
  isLoading,
}: LargeHeaderProps) {
  // Whoever has a ref to the title moves the screen reader there, which reads it, too.
  useSpokenTitle(titleRef ? undefined : title);
  return (
    <AnimatedHeaderBase
      scrollValue={scrollValue}
      transparentBackground={transparentBackground}
      style={styles.header}
    >
      <StatusBar animated barStyle="dark-content" />
      <Row alignCenter justifySpaceBetween style={styles.line}>
        <Text
          ref={titleRef}
          type={findFittingType(width / title.length)}
          role="heading"
          aria-level={1}
          numberOfLines={1}
          style={styles.title}
        >
          {title}
        </Text>
        {RightAccessory && <RightAccessory />}
      </Row>
      {isLoading && <FetchLoader style={styles.loader} />}
    </AnimatedHeaderBase>
  );
});

/** A long title would be cut off on a small screen. Takes the points that each letter may have. */
function findFittingType(room: number) {
  if (room < 13) return 'text_L_Em';
  return room < 15.5 ? 'title_S' : 'title_M';
}

const styles = StyleSheet.create({
  header: {
    width: '100%',
    height: LARGE_HEADER_HEIGHT,
    justifyContent: 'flex-end',
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  line: { gap: 16 },
  title: { flexShrink: 1 },
  loader: { position: 'absolute', top: LARGE_HEADER_HEIGHT, left: 0, right: 0 },
});
