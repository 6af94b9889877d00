import { StyleSheet, View } from 'react-native';
import { PressableVibration, Text } from '@/components';
import type { BodyUnit } from '@/constants/units';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';

interface UnitsSwitcherProps {
  options: readonly BodyUnit[];
  selected?: BodyUnit;
  onSelect: (unit: BodyUnit) => void;
}

export function UnitsSwitcher({ options, selected, onSelect }: UnitsSwitcherProps) {
  const t = useText('settings');
  return (
    <View role="radiogroup" aria-label={t('units')} style={styles.row}>
      {options.map((unit) => {
        const isSelected = unit === selected;
        return (
          <PressableVibration
            key={unit}
            role="radio"
            aria-label={unit}
            aria-checked={isSelected}
            onPress={() => onSelect(unit)}
            testID={`button_unit_${unit}`}
            style={[styles.pill, isSelected && styles.selected]}
          >
            <Text type="text_M_Em" center colorKey={isSelected ? 'grey0' : 'grey100'}>
              {unit}
            </Text>
          </PressableVibration>
        );
      })}
    </View>
  );
}

const { grey25, primary75 } = theme.colors;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  pill: { width: 72, paddingVertical: 8, borderRadius: 24, borderWidth: 1, borderColor: grey25 },
  selected: { borderColor: primary75, backgroundColor: primary75 },
});
