import { Fragment, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner, SpinnerTypes } from '@/components/indicators/Spinner';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';
import { Action, ActionBarTypes } from './Action';

interface ActionBarOption {
  /** The key of the button's text. It isn't looked up if there is a `value`. */
  key: string;
  /** The button's text, already translated. */
  value?: string;
}

interface ActionBarProps {
  type?: ActionBarTypes;
  options: readonly ActionBarOption[];
  /** What the buttons act on, such as the name of a meal. Screen readers say it after the text of each button. */
  context?: string;
  /** A spinner takes the place of the buttons. */
  isLoading?: boolean;
  onSelected: (key: string, index: number) => void;
}

/** A strip of equal buttons. */
export const ActionBar = memo(function ActionBar({
  type = ActionBarTypes.LIGHT,
  options,
  context,
  isLoading = false,
  onSelected,
}: ActionBarProps) {
  const t = useText();
  const isDark = type === ActionBarTypes.DARK;
  if (isLoading) {
    return (
      <View aria-busy style={[styles.bar, styles.loading]}>
        <Spinner type={isDark ? SpinnerTypes.WHITE : SpinnerTypes.BLACK} />
      </View>
    );
  }
  return (
    <View style={styles.bar}>
      {options.map(({ key, value }, index) => (
        <Fragment key={key}>
          {index > 0 && <View style={isDark ? styles.darkDivider : styles.lightDivider} />}
          <Action
            type={type}
            label={value ?? t.dynamic(key)}
            context={context}
            testID={`button_${key}`}
            onPress={() => onSelected(key, index)}
          />
        </Fragment>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 48 },
  loading: { justifyContent: 'center', paddingVertical: 12, paddingHorizontal: 16 },
  darkDivider: { width: 1, backgroundColor: theme.colors.grey75 },
  lightDivider: { width: 1, backgroundColor: theme.colors.grey10 },
});
