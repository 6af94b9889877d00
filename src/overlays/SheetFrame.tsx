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
import { PressGuard } from './PressGuard';

export interface SheetFrameHandle {
  /** Lets the sheet slide out. Returns false if it hadn't begun to appear: then `onClosed` isn't called. */
  close: () => boolean;
}

interface SheetFrameProps {
  ref: Ref<SheetFrameHandle>;
  /** What a screen reader says when the sheet opens. */
  label?: string;
  /** Called when the person wants to close the sheet. */
  onClose: () => void;
  /** Called when the sheet has slid out. */
  onClosed: () => void;
  /**
   * Called whenever the sheet begins to slide, for example when the person lets go of it after a pull. `isDownwards` is
   * true if it slides out.
   */
  onPull: (isDownwards: boolean) => void;
  hasCloseButton?: boolean;
  /**
   * True if the sheet holds wheels to turn. It can then only be pulled by its bar. Otherwise it would move with each
   * downward turn of a wheel.
   */
  hasWheels?: boolean;
  children: ReactNode;
}

/**
 * A sheet that slides in from the bottom. It is as high as its content. If that is higher than the screen, it scrolls.
 */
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
    // While the sheet slides out, touches reach neither the sheet nor the screen below it. In a browser, `box-only`
    // only keeps them from direct children, so the view inside is `outOfReach`.
    <View
      collapsable={false}
      pointerEvents={isClosing ? 'box-only' : 'auto'}
      style={[StyleSheet.absoluteFill, isOverDialog && styles.overDialog]}
    >
      <View collapsable={false} {...(isClosing && outOfReach)} style={StyleSheet.absoluteFill}>
        <ModalLayer label={label} onBack={onClose}>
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
        <PressGuard shown={label} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // A sheet lies below the dialogs, unless it was opened while one was there.
  overDialog: { zIndex: 999, elevation: 999 },
  bar: { width: 40, height: 5, backgroundColor: theme.colors.grey25 },
  underAlert: { backgroundColor: theme.colors.foreground },
});
