import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
} from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressableVibration } from '@/components/buttons/pressables';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';

export type SlidingSheetHandle = BottomSheet;

/** What every sheet is built on: it slides in over the darkened screen, and a pull or a press beside it closes it. */
export const SlidingSheet = (props: ComponentProps<typeof BottomSheet>) => (
  <BottomSheet
    enablePanDownToClose
    // Otherwise a screen reader takes the whole sheet for one element, and can't reach what is in it.
    accessible={false}
    accessibilityLabel={null}
    accessibilityRole={null}
    backdropComponent={Backdrop}
    backgroundComponent={Background}
    {...props}
  />
);

/** The dark area around the sheet. A screen reader passes over it: people who use one close the sheet by its handle. */
const Backdrop = (props: BottomSheetBackdropProps) => (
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

const Background = ({ style }: BottomSheetBackgroundProps) => <View style={[style, styles.background]} />;

interface SheetBarProps {
  onPress: () => void;
  /** True if the sheet has a close button, too. Then a screen reader passes over the bar. */
  isSilent?: boolean;
  /** The style of the visible bar. */
  style: StyleProp<ViewStyle>;
}

/** The bar by which a sheet is pulled. A press on it closes the sheet, for those who can't pull. */
export function SheetBar({ onPress, isSilent = false, style }: SheetBarProps) {
  const t = useText();
  return (
    <PressableVibration
      {...(isSilent ? { 'aria-hidden': true } : { 'aria-label': t('close') })}
      disableVibration
      onPress={onPress}
      style={styles.handle}
    >
      <View style={[styles.bar, style]} />
    </PressableVibration>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: theme.colors.overlayFull },
  background: { borderRadius: 16, backgroundColor: theme.colors.foreground },
  handle: { alignSelf: 'center', paddingVertical: 8, paddingHorizontal: 32 },
  bar: { borderRadius: 16 },
});
