import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import {
  type ReactNode,
  type Ref,
  useCallback,
  useContext,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacer } from '@/components';
import { outOfReach } from '@/components/scroll/outOfReach';
import { SheetBar, SlidingSheet, type SlidingSheetHandle } from '@/components/sheet/SlidingSheet';
import { isSmallHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { AlertReach } from './AlertReach';
import { isAnyLayerOpen, ModalLayer } from './ModalLayer';

export interface SheetFrameHandle {
  /** False: it had not begun to appear, so there is nothing to slide out and nothing to wait for. */
  close: () => boolean;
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
  hasCloseButton?: boolean;
  /** A downward turn of a wheel would pull the sheet: then its bar alone does. */
  hasWheels?: boolean;
  children: ReactNode;
}

/** Slides in from the bottom, as high as its content; what is higher than the screen scrolls. */
export function SheetFrame({
  ref,
  label,
  onClose,
  onClosed,
  onPull,
  hasCloseButton = false,
  hasWheels = false,
  children,
}: SheetFrameProps) {
  const sheet = useRef<SlidingSheetHandle>(null);
  const hasAppeared = useRef(false);
  const [isClosing, setIsClosing] = useState(false);
  const [isOverDialog] = useState(isAnyLayerOpen);
  const underAlert = useContext(AlertReach);
  const Handle = useCallback(
    () => <SheetBar onPress={onClose} isSilent={hasCloseButton} style={styles.bar} />,
    [onClose, hasCloseButton],
  );

  useImperativeHandle(ref, () => ({
    close() {
      setIsClosing(true);
      if (hasAppeared.current) sheet.current?.forceClose();
      return hasAppeared.current;
    },
  }));

  return (
    // What is closing can't be caught any more, and lets no touch through to the screen. In a browser `box-only` only
    // reaches direct children.
    <View
      pointerEvents={isClosing ? 'box-only' : 'auto'}
      style={[StyleSheet.absoluteFill, isOverDialog && styles.overDialog]}
    >
      <View {...(isClosing && outOfReach)} style={StyleSheet.absoluteFill}>
        <ModalLayer label={label} onBack={onClose} isSheet>
          <SlidingSheet
            ref={sheet}
            topInset={theme.headers.inner + (isSmallHeight ? 0 : 32)}
            enableOverDrag={false}
            enableContentPanningGesture={!hasWheels}
            keyboardBehavior="interactive"
            keyboardBlurBehavior="restore"
            handleComponent={Handle}
            onAnimate={(_from, to) => {
              hasAppeared.current = true;
              onPull(to < 0);
            }}
            onClose={onClosed}
          >
            <BottomSheetScrollView showsVerticalScrollIndicator={false}>
              {children}
              <Spacer h={Math.max(theme.footer, underAlert)} />
            </BottomSheetScrollView>
            {underAlert > 0 && (
              <View style={[styles.underAlert, { height: underAlert, marginTop: -underAlert }]} />
            )}
          </SlidingSheet>
        </ModalLayer>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // A dialog lies over a sheet, but not over one that opened after it.
  overDialog: { zIndex: 999, elevation: 999 },
  bar: { width: 40, height: 5, backgroundColor: theme.colors.grey25 },
  underAlert: { backgroundColor: theme.colors.foreground },
});
