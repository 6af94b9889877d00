import { StyleSheet, View } from 'react-native';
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
  return (
    <PressableVibration
      aria-label={t('close')}
      disableVibration
      onPress={onClose}
      style={[styles.handle, isOverContent && styles.overContent]}
    >
      <View style={styles.bar} />
    </PressableVibration>
  );
}

const styles = StyleSheet.create({
  handle: { alignSelf: 'center', paddingVertical: 8, paddingHorizontal: 32 },
  overContent: { position: 'absolute' },
  bar: { width: 32, height: 4, borderRadius: 16, backgroundColor: theme.colors.grey50 },
});
