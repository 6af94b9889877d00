import { useBottomSheetGestureHandlers } from '@gorhom/bottom-sheet';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { theme } from '@/theme/theme';
import { SheetBar } from './SlidingSheet';

interface SheetHandleProps {
  onClose: () => void;
  /** True if a picture reaches to the top of the sheet. The handle then lies on the picture. */
  isOverContent?: boolean;
}

/** The handle of a sheet whose content begins at its upper edge, so that there is no room for the usual handle. */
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
