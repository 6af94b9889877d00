import { Platform, StyleSheet, type TextStyle, View } from 'react-native';
import { PressableVibration } from '@/components/buttons/pressables';
import { Icon, IconChevronUpAndDown } from '@/components/icons';
import { joinLabels } from '@/components/listItems/joinLabels';
import { Text } from '@/components/text/Text';
import { useText } from '@/locales';
import { toLineHeight } from '@/theme/typefaces';
import { TDLInputContainer, type TDLInputDisclaimerTypes } from './TDLInputContainer';

interface TextSelectInputProps {
  /** A key of the "contactSupport" texts, a key with its namespace, or a text that is already translated. */
  selected?: string;
  placeholder: string;
  disclaimer?: string;
  disclaimerType?: TDLInputDisclaimerTypes;
  /** Opens the caller's picker. */
  onPress: () => void;
  testID?: string;
}

/** Looks like a field and opens a picker. */
export function TextSelectInput({
  selected,
  placeholder,
  disclaimer,
  disclaimerType,
  onPress,
  testID,
}: TextSelectInputProps) {
  const t = useText('contactSupport');
  const value = selected ? t.dynamic(selected) : '';
  return (
    <PressableVibration
      aria-label={joinLabels(placeholder, value, disclaimer)}
      onPress={onPress}
      testID={testID}
    >
      <TDLInputContainer
        placeholder={placeholder}
        isEmpty={!value}
        disclaimer={disclaimer}
        disclaimerType={disclaimerType}
      >
        <View style={styles.line}>
          <Text style={styles.value}>{value}</Text>
          <View style={styles.chevron}>
            <Icon icon={IconChevronUpAndDown} color="grey50" />
          </View>
        </View>
      </TDLInputContainer>
    </PressableVibration>
  );
}

/** Puts the text where a text field has it. */
const valueFit = Platform.select<TextStyle>({
  android: { paddingTop: 18, minHeight: 40, paddingBottom: -5 },
  default: { paddingTop: 18 },
});

const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row' },
  value: { flex: 1, alignSelf: 'flex-end', lineHeight: toLineHeight(20), ...valueFit },
  chevron: { justifyContent: 'center', paddingLeft: 16 },
});
