import { useBottomSheetGestureHandlers } from '@gorhom/bottom-sheet';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { theme } from '@/theme/theme';
import { SheetBar } from './SlidingSheet';

interface SheetHandleProps {
  onClose: () => void;
  /** Lies on a picture that reaches to the top of the sheet. */
  isOverContent?: boolean;
}

/** For a sheet whose content starts at its upper edge, where the sheet's own handle has no place. */
export function SheetHandle({ onClose, isOverContent }: SheetHandleProps) {
  const { handlePanGestureHandler: pull } = useBottomSheetGestureHandlers();
  const gesture = useMemo(
    () =>
      Gesture.Pan()
        .shouldCancelWhenOutside(false)
        .onStart(pull.handleOnStart)
        .onChange(pull.handleOnChange)
        .onEnd(pull.handleOnEnd)
        .onFinalize(pull.handleOnFinalize),
    [pull],
  );
  return (
    <GestureDetector gesture={gesture}>
      <View style={isOverContent && styles.overContent}>
        <SheetBar onPress={onClose} style={styles.bar} />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  overContent: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  bar: { width: 32, height: 4, backgroundColor: theme.colors.grey50 },
});
