import { type ComponentType, memo, type Ref } from 'react';
import { type Text as PlatformText, StatusBar, StyleSheet, View } from 'react-native';
import { FetchLoader } from '@/components/indicators/FetchLoader';
import { Text } from '@/components/text/Text';
import { isSmallScreen } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { AnimatedHeaderBase, type AnimatedHeaderBaseProps } from './AnimatedHeaderBase';
import { LARGE_HEADER_HEIGHT } from './heights';

interface LargeHeaderProps extends Pick<AnimatedHeaderBaseProps, 'scrollValue' | 'transparentBackground'> {
  title: string;
  titleRef?: Ref<PlatformText>;
  /** In the upper right corner. */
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
  // A long title would lose its end.
  const narrowType = title.length > 24 ? 'text_L_Em' : 'title_S';
  return (
    <AnimatedHeaderBase
      scrollValue={scrollValue}
      transparentBackground={transparentBackground}
      style={styles.header}
    >
      <StatusBar animated barStyle="dark-content" />
      <Text
        ref={titleRef}
        type={isSmallScreen ? narrowType : 'title_M'}
        role="heading"
        aria-level={1}
        numberOfLines={1}
        style={RightAccessory && styles.besideAccessory}
      >
        {title}
      </Text>
      {RightAccessory && (
        <View style={styles.accessory}>
          <RightAccessory />
        </View>
      )}
      {isLoading && <FetchLoader style={styles.loader} />}
    </AnimatedHeaderBase>
  );
});

const styles = StyleSheet.create({
  header: {
    width: '100%',
    height: LARGE_HEADER_HEIGHT,
    justifyContent: 'flex-end',
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  besideAccessory: { marginRight: 56 },
  accessory: {
    position: 'absolute',
    top: theme.headers.inner + 4,
    left: 0,
    right: 0,
    paddingHorizontal: 16,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  loader: { position: 'absolute', top: LARGE_HEADER_HEIGHT, left: 0, right: 0 },
});
