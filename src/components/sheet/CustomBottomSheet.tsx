import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonTypes } from '@/components/buttons/Button';
import { TDLFooter } from '@/components/footers/TDLFooter';
import { RemoteImage } from '@/components/media/RemoteImage';
import { keyboardScrolling } from '@/components/scroll/keyboardScrolling';
import { Text } from '@/components/text/Text';
import { RemoteImageTypes } from '@/constants/remoteImages';
import { screenHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import type { TarvoPhoto } from '@/utils/getTarvoPhoto';
import { SheetHandle } from './SheetHandle';
import { SlidingSheet, type SlidingSheetHandle } from './SlidingSheet';
import { useBackPress } from './useBackPress';
import { useDialogFocus } from './useDialogFocus';

export interface CustomBottomSheetHandle {
  open: () => void;
  close: () => void;
}

interface SheetProps {
  title?: string;
  /** Shown above the title. */
  photo?: TarvoPhoto | null;
  /** The label of the button in the footer. Without it, there is no footer. */
  footerLabel?: string;
  /** The sheet takes 85 % of the view around it, instead of 85 % of the screen. */
  dontCalculateHeight?: boolean;
  children?: ReactNode;
}

interface CustomBottomSheetProps extends SheetProps {
  ref?: Ref<CustomBottomSheetHandle>;
  /** Called once each time it has closed, however it was closed. */
  onClose?: () => void;
}

/** A sheet that belongs to one screen. */
export function CustomBottomSheet({ ref, onClose, ...props }: CustomBottomSheetProps) {
  const [isOpen, setIsOpen] = useState(false);
  const sheet = useRef<OpenSheetHandle>(null);
  useImperativeHandle(ref, () => ({
    open: () => setIsOpen(true),
    close: () => sheet.current?.close(),
  }));
  if (!isOpen) return null;
  return (
    <OpenSheet
      {...props}
      ref={sheet}
      onClosed={() => {
        setIsOpen(false);
        onClose?.();
      }}
    />
  );
}

type OpenSheetHandle = Pick<CustomBottomSheetHandle, 'close'>;

interface OpenSheetProps extends SheetProps {
  ref: Ref<OpenSheetHandle>;
  onClosed: () => void;
}

function OpenSheet({
  ref,
  title,
  photo,
  footerLabel,
  dontCalculateHeight,
  onClosed,
  children,
}: OpenSheetProps) {
  const sheet = useRef<SlidingSheetHandle>(null);
  const hasAppeared = useRef(false);
  const hasArrived = useRef(false);
  const close = () => {
    // On a busy, slow phone, a sheet may never appear.
    if (!hasAppeared.current) onClosed();
    else if (hasArrived.current) sheet.current?.close();
  };
  const dialog = useDialogFocus(close);

  useImperativeHandle(ref, () => ({ close }));
  useBackPress(close);

  return (
    <View accessibilityViewIsModal style={styles.layer}>
      <SlidingSheet
        ref={sheet}
        snapPoints={[dontCalculateHeight ? '85%' : screenHeight * 0.85]}
        enableDynamicSizing={false}
        handleComponent={null}
        onAnimate={() => {
          hasAppeared.current = true;
        }}
        onChange={() => {
          hasArrived.current = true;
        }}
        onClose={onClosed}
      >
        <View ref={dialog} role="dialog" aria-modal aria-label={title} style={styles.content}>
          <SheetHandle onClose={close} isOverContent={Boolean(photo)} />
          <BottomSheetScrollView
            showsVerticalScrollIndicator={false}
            style={styles.scrollArea}
            {...keyboardScrolling}
          >
            {photo && <RemoteImage source={photo} type={RemoteImageTypes.BANNER} style={styles.photo} />}
            <View style={styles.text}>
              {title && (
                <Text type="title_S" role="heading" aria-level={2} style={styles.title}>
                  {title}
                </Text>
              )}
              {children}
            </View>
          </BottomSheetScrollView>
          {footerLabel && (
            <TDLFooter style={styles.footer}>
              <Button
                label={footerLabel}
                type={ButtonTypes.SECONDARY}
                onPress={close}
                testID="button_sheetFooter"
              />
            </TDLFooter>
          )}
        </View>
      </SlidingSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 999, elevation: 999 },
  content: { flex: 1, borderTopLeftRadius: 16, borderTopRightRadius: 16, overflow: 'hidden' },
  scrollArea: { flex: 1 },
  photo: { width: '100%', height: 250 },
  text: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: theme.footer },
  title: { marginTop: 16 },
  footer: { backgroundColor: theme.colors.foreground },
});
