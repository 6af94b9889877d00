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
  /** Missing when the body tells of a failure. */
  title?: TextKey;
  body: TextKey;
  /** Missing when there is nothing to do but wait. */
  button?: TextKey;
}

interface StateCardProps extends StateCardContent {
  /** The height in which the card is centred. By default, all the room that its parent has left. */
  height?: number;
  isLoading: boolean;
  onPress: () => void;
}

/** Says why a page has no content: a plan is still being made, say, or could not be loaded. */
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
/** Less on a low screen, so that the button stays in sight. */
const roomInside = isSmallHeight ? 16 : 32;

const styles = StyleSheet.create({
  place: { flexGrow: 1, justifyContent: 'center', padding: 16 },
  /** On a low screen, the alert about the same failure covers the lower half. */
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
