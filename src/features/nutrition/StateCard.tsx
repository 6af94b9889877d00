import { StyleSheet, View } from 'react-native';
import {
  Button,
  CellFrame,
  Icon,
  type IconSet,
  IconSizes,
  TDLSeparator,
  TextPreset,
  TextPresetTypes,
} from '@/components';
import { type TextKey, useText } from '@/locales';
import { isSmallHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';

export interface StateCardContent {
  icon: IconSet;
  title: TextKey;
  body: TextKey;
  /** Without it there is nothing to do but wait. */
  button?: TextKey;
}

interface StateCardProps extends StateCardContent {
  /** It fills the tab. */
  height: number;
  isLoading: boolean;
  onPress: () => void;
}

/** Stands in the middle of a tab for what there isn't, or isn't yet. */
export function StateCard({ icon, title, body, button, height, isLoading, onPress }: StateCardProps) {
  const t = useText();
  return (
    <View style={[styles.place, { minHeight: height }]}>
      <CellFrame>
        <View style={styles.message}>
          <View style={styles.plate}>
            <Icon icon={icon} size={IconSizes.X32} />
          </View>
          <TextPreset type={TextPresetTypes.SPOTLIGHT_PRIMARY} title={t(title)} body={t(body)} />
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
  place: { justifyContent: 'center', padding: 16 },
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
