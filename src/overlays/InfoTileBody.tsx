import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Button, ButtonSizes, ButtonTypes, Text } from '@/components';
import { theme } from '@/theme/theme';
import { translateText } from './translateText';

/** Each text is a key with its namespace, or already translated. */
export interface InfoTileContent {
  body: string;
  buttons: readonly { label: string }[];
}

interface InfoTileBodyProps {
  content: InfoTileContent;
  style?: StyleProp<ViewStyle>;
  frameStyle?: StyleProp<ViewStyle>;
  /** Called once the tile has folded away. */
  onRemove: () => void;
}

/** A card that unfolds when it appears, and folds away when any of its buttons is pressed. */
export function InfoTileBody({ content, style, frameStyle, onRemove }: InfoTileBodyProps) {
  const { foldStyle, unfold, foldAway } = useFolding(onRemove);
  return (
    <Animated.View style={[styles.tile, foldStyle, style]}>
      <View
        style={[styles.frame, frameStyle]}
        onLayout={({ nativeEvent }) => unfold(nativeEvent.layout.height)}
      >
        <Text type="text_S">{translateText(content.body)}</Text>
        <View style={styles.buttons}>
          {content.buttons.map(({ label }, index) => (
            <Button
              key={label}
              label={translateText(label)}
              type={
                index > 0 && index === content.buttons.length - 1
                  ? ButtonTypes.PRIMARY
                  : ButtonTypes.SECONDARY
              }
              size={ButtonSizes.SMALL}
              textType="text_S_Em"
              baseline
              onPress={foldAway}
              testID="button_infoTilePrimary"
            />
          ))}
        </View>
      </View>
    </Animated.View>
  );
}

function useFolding(onRemove: () => void) {
  const height = useSharedValue(0);
  const foldStyle = useAnimatedStyle(() => ({
    height: height.value,
    opacity: Math.min(height.value / 25, 1),
  }));
  return {
    foldStyle,
    unfold(frameHeight: number) {
      if (frameHeight > 0) height.value = withTiming(frameHeight + gapAbove + gapBelow);
    },
    foldAway() {
      height.value = withTiming(0, undefined, (hasFinished) => {
        if (hasFinished) scheduleOnRN(onRemove);
      });
    },
  };
}

const gapAbove = 8;
const gapBelow = 16;

const styles = StyleSheet.create({
  tile: { overflow: 'hidden' },
  // Always has its full height, even while the tile around it is folded. The tile unfolds to that height.
  frame: {
    position: 'absolute',
    top: gapAbove,
    left: 16,
    right: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: theme.colors.foreground,
  },
  buttons: { flexDirection: 'row', gap: 8, marginTop: 16 },
});
