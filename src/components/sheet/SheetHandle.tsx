import { useBottomSheetGestureHandlers } from '@gorhom/bottom-sheet';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { PressableVibration } from '@/components/buttons/pressables';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';

interface SheetHandleProps {
  onClose: () => void;
  /** Lies on a picture that reaches to the top of the sheet. */
  isOverContent?: boolean;
}

/** The bar by which a sheet is pulled. A press on it closes the sheet, for those who can't pull. */
export function SheetHandle({ onClose, isOverContent }: SheetHandleProps) {
  const t = useText();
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
      <View style={[styles.area, isOverContent && styles.overContent]}>
        <PressableVibration aria-label={t('close')} disableVibration onPress={onClose} style={styles.handle}>
          <View style={styles.bar} />
        </PressableVibration>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center' },
  overContent: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  handle: { paddingVertical: 8, paddingHorizontal: 32 },
  bar: { width: 32, height: 4, borderRadius: 16, backgroundColor: theme.colors.grey50 },
});
