import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Icon, type IconSet, IconSizes } from '@/components/icons';
import { CellFrame } from '@/components/layout/CellFrame';
import { TDLSeparator } from '@/components/layout/TDLSeparator';
import { Text } from '@/components/text/Text';
import { TextPreset, TextPresetTypes } from '@/components/text/TextPreset';
import { type TextKey, useText } from '@/locales';
import { isSmallHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';

export interface StateCardContent {
  icon: IconSet;
  /** Without it the body tells of a failure. */
  title?: TextKey;
  body: TextKey;
  /** Without it there is nothing to do but wait. */
  button?: TextKey;
}

interface StateCardProps extends StateCardContent {
  /** It stands in the middle of so much room, or of what its parent has left. */
  height?: number;
  isLoading: boolean;
  onPress: () => void;
}

/** Stands on a page for what there isn't, or isn't yet. */
export function StateCard({ icon, title, body, button, height, isLoading, onPress }: StateCardProps) {
  const t = useText();
  return (
    <View style={[styles.place, { minHeight: height }, !title && isSmallHeight && styles.atTop]}>
      <CellFrame>
        <View style={styles.message}>
          {(title || !isSmallHeight) && (
            <View style={styles.plate}>
              <Icon icon={icon} size={IconSizes.X32} />
            </View>
          )}
          {title ? (
            <TextPreset type={TextPresetTypes.SPOTLIGHT_PRIMARY} title={t(title)} body={t(body)} />
          ) : (
            <Text center>{t(body)}</Text>
          )}
        </View>
        {button && (
          <>
            <TDLSeparator />
            <View style={styles.footer}>
              <Button label={t(button)} isLoading={isLoading} onPress={onPress} testID={`button_${button}`} />
            </View>
          </>
        )}
      </CellFrame>
    </View>
  );
}

const plateSize = 64;
/** On a low screen its button has to stay in sight. */
const roomInside = isSmallHeight ? 16 : 32;

const styles = StyleSheet.create({
  place: { flexGrow: 1, justifyContent: 'center', padding: 16 },
  /** The alert of the same failure lies over the lower half. */
  atTop: { justifyContent: 'flex-start' },
  message: {
    alignItems: 'center',
    gap: roomInside * 0.75,
    paddingVertical: roomInside,
    paddingHorizontal: 16,
  },
  plate: {
    width: plateSize,
    height: plateSize,
    borderRadius: plateSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.primary10,
  },
  footer: { padding: 16 },
});
