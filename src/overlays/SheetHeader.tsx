import { StyleSheet, View } from 'react-native';
import { Icon, IconClose, PressableVibration, TDLSeparator, Text } from '@/components';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';
import type { SheetOptions } from './BottomModal';
import { translateText } from './translateText';

type SheetHeaderProps = Pick<SheetOptions, 'header' | 'showCloseIcon' | 'headerIcon' | 'headerIconColor'> & {
  onClose: () => void;
};

export function SheetHeader({
  header,
  showCloseIcon = true,
  headerIcon = IconClose,
  headerIconColor = 'grey50',
  onClose,
}: SheetHeaderProps) {
  const t = useText();
  return (
    <>
      <View style={styles.row}>
        {header && (
          <Text type="text_M_Em" flex={1} role="heading" aria-level={1}>
            {translateText(header)}
          </Text>
        )}
        {showCloseIcon && (
          <PressableVibration
            aria-label={t(headerIcon === IconClose ? 'close' : 'done')}
            hitSlop={theme.bigHitSlop}
            onPress={onClose}
            testID="button_close"
          >
            <Icon icon={headerIcon} color={headerIconColor} edge="right" />
          </PressableVibration>
        )}
      </View>
      {header && <TDLSeparator />}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 16,
    paddingBottom: 16,
  },
});
