import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useCallback, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableVibration } from '@/components';
import { useText } from '@/locales';
import { height } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { ModalLayer } from './ModalLayer';

export interface SheetFrameHandle {
  close: () => void;
}

interface SheetFrameProps {
  ref: Ref<SheetFrameHandle>;
  /** What a screen reader says when it opens. */
  label?: string;
  /** The person wants it closed. */
  onClose: () => void;
  /** It has slid out. */
  onClosed: () => void;
  /** It was let go of after a pull, and moves down and out or back up. */
  onPull: (isDownwards: boolean) => void;
  children: ReactNode;
}

/** Slides in from the bottom, as high as its content; what is higher than the screen scrolls. */
export function SheetFrame({ ref, label, onClose, onClosed, onPull, children }: SheetFrameProps) {
  const sheet = useRef<BottomSheet>(null);
  const hasAppeared = useRef(false);
  const Handle = useCallback(() => <SheetHandle onPress={onClose} />, [onClose]);
  const Backdrop = useCallback((props: BottomSheetBackdropProps) => <SheetBackdrop {...props} />, []);

  useImperativeHandle(ref, () => ({
    close() {
      if (hasAppeared.current) sheet.current?.forceClose();
      else onClosed();
    },
  }));

  return (
    <View style={StyleSheet.absoluteFill}>
      <ModalLayer label={label} onBack={onClose}>
        <BottomSheet
          ref={sheet}
          maxDynamicContentSize={height - theme.headers.inner - 32}
          enablePanDownToClose
          enableOverDrag={false}
          keyboardBehavior="interactive"
          keyboardBlurBehavior="restore"
          accessible={false}
          accessibilityLabel={null}
          accessibilityRole={null}
          backgroundStyle={styles.background}
          handleComponent={Handle}
          backdropComponent={Backdrop}
          onAnimate={(_from, to) => {
            hasAppeared.current = true;
            onPull(to < 0);
          }}
          onClose={onClosed}
        >
          <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            {children}
          </BottomSheetScrollView>
        </BottomSheet>
      </ModalLayer>
    </View>
  );
}

/** A press on it closes the sheet, for those who can't pull. */
function SheetHandle({ onPress }: { onPress: () => void }) {
  const t = useText();
  return (
    <PressableVibration aria-label={t('close')} disableVibration onPress={onPress} style={styles.handle}>
      <View style={styles.bar} />
    </PressableVibration>
  );
}

const SheetBackdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    appearsOnIndex={0}
    disappearsOnIndex={-1}
    accessible={false}
    accessibilityLabel={null}
    accessibilityRole={null}
    style={[props.style, styles.backdrop]}
  />
);

const styles = StyleSheet.create({
  backdrop: { backgroundColor: theme.colors.overlayFull },
  background: { backgroundColor: theme.colors.background, borderRadius: 16 },
  handle: { alignSelf: 'center', paddingVertical: 8, paddingHorizontal: 32 },
  bar: { width: 40, height: 5, borderRadius: 16, backgroundColor: theme.colors.grey25 },
  content: { paddingBottom: theme.footer },
});
