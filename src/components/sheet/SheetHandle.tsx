import { StyleSheet, View } from 'react-native';
import { PressableVibration } from '@/components/buttons/pressables';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';

/** The bar by which a sheet is pulled. A press on it closes the sheet, for those who can't pull. */
export function SheetHandle({ onClose }: { onClose: () => void }) {
  const t = useText();
  return (
    <PressableVibration aria-label={t('close')} disableVibration onPress={onClose} style={styles.handle}>
      <View style={styles.bar} />
    </PressableVibration>
  );
}

const styles = StyleSheet.create({
  handle: { alignSelf: 'center', paddingVertical: 8, paddingHorizontal: 32 },
  bar: { width: 32, height: 4, borderRadius: 16, backgroundColor: theme.colors.grey50 },
});
