import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CollapsibleCell,
  IconButton,
  IconButtonTypes,
  IconMinus,
  IconPlus,
  TDLSeparator,
  Text,
} from '@/components';
import { type TextName, useText } from '@/locales';
import type { IngredientRow } from '@/records/nutrition';
import { multiplyIngredient } from '../amounts';

interface IngredientsListProps {
  titleKey: TextName<'nutrition'>;
  items: readonly IngredientRow[];
  /** Lets people choose for how many they cook. */
  withServings?: boolean;
}

/** A card with amounts. */
export function IngredientsList({ titleKey, items, withServings = false }: IngredientsListProps) {
  const t = useText('nutrition');
  const [servings, setServings] = useState(1);
  return (
    <CollapsibleCell label={t(titleKey)} testID={`button_collapsibleCell_${titleKey}`}>
      {withServings && (
        <>
          <TDLSeparator />
          <ServingsCounter servings={servings} onChange={setServings} />
        </>
      )}
      {items.map(({ label, count, unit }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a recipe can name the same thing twice
        <Fragment key={index}>
          <TDLSeparator />
          <View style={styles.row}>
            <Text style={styles.label}>{label}</Text>
            {unit !== '' && (
              <Text style={styles.amount}>{`${multiplyIngredient(count, servings)} ${unit}`.trim()}</Text>
            )}
          </View>
        </Fragment>
      ))}
    </CollapsibleCell>
  );
}

interface ServingsCounterProps {
  servings: number;
  onChange: (servings: number) => void;
}

function ServingsCounter({ servings, onChange }: ServingsCounterProps) {
  const t = useText('nutrition');
  return (
    <View style={styles.counter}>
      <Text aria-live="polite" style={styles.servings}>
        {`${servings} ${t('serving', { count: servings })}`}
      </Text>
      <IconButton
        label={`-1 ${t('serving')}`}
        icon={IconMinus}
        type={IconButtonTypes.TERTIARY}
        disabled={servings === 1}
        takesQuickPresses
        onPress={() => onChange(Math.max(1, servings - 1))}
        testID="button_minus"
      />
      <IconButton
        label={`+1 ${t('serving')}`}
        icon={IconPlus}
        type={IconButtonTypes.TERTIARY}
        takesQuickPresses
        onPress={() => onChange(servings + 1)}
        testID="button_plus"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  label: { flex: 1 },
  amount: { flex: 1, textAlign: 'right' },
  counter: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, paddingHorizontal: 16 },
  servings: { flex: 1 },
});
