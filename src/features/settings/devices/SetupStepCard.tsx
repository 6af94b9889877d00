import { StyleSheet, View } from 'react-native';
import { Column, Icon, IconCheckmark, MarkupText, PressableVibration, Spacer, Text } from '@/components';
import { parseMarkup } from '@/components/text/parseMarkup';
import { type TextKey, useText } from '@/locales';
import { theme } from '@/theme/theme';

interface SetupStepCardProps {
  title: string;
  /** The part of this text that is marked with `color` is a warning, and shown in red. */
  descriptionKey: TextKey;
  completed: boolean;
  onPress: () => void;
  testID?: string;
}

/** One step of the setup. Once it is done, it can't be pressed any more. */
export function SetupStepCard({ title, descriptionKey, completed, onPress, testID }: SetupStepCardProps) {
  const t = useText();
  const description = parseMarkup(t(descriptionKey)).map(({ text }) => text);
  return (
    <PressableVibration
      role="checkbox"
      aria-checked={completed}
      aria-label={[title, ...description].join(' ')}
      disabled={completed}
      onPress={onPress}
      testID={testID}
      style={styles.row}
    >
      <Column flex={1}>
        <Text type="text_M_Em">{title}</Text>
        <MarkupText type="text_S" colorKey="grey75" textKey={descriptionKey} elements={warning} />
      </Column>
      <Spacer w={16} />
      {completed ? <Icon icon={IconCheckmark} /> : <View style={styles.open} />}
    </PressableVibration>
  );
}

const warning = { color: { colorKey: 'red100' } } as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  open: {
    width: 20,
    height: 20,
    margin: 2,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: theme.colors.grey25,
  },
});
