import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { useText } from '@/locales';
import type { CalorieRange } from '@/records/user';
import { theme } from '@/theme/theme';
import { formatThousands } from './formatThousands';
import { ResultCard } from './ResultCard';

interface CaloriesIntakeProps {
  optimalRange?: CalorieRange;
  maxRange?: CalorieRange;
}

/** How much to eat a day. What the server hasn't worked out is left out. */
export function CaloriesIntake({ optimalRange, maxRange }: CaloriesIntakeProps) {
  const t = useText('mlAssessmentSummary');
  if (!optimalRange && !maxRange) return null;
  return (
    <ResultCard title={t('recommendedCalories')}>
      {optimalRange && <Intake title={t('optimalWeightLoss')} range={optimalRange} isOptimal />}
      {maxRange && <Intake title={t('maximumWeightLoss')} range={maxRange} />}
    </ResultCard>
  );
}

interface IntakeProps {
  title: string;
  range: CalorieRange;
  isOptimal?: boolean;
}

/** The marker only shows which of the two intakes is the lower one. Its place doesn't depend on the figures. */
function Intake({ title, range: { from, to }, isOptimal = false }: IntakeProps) {
  const t = useText('mlAssessmentSummary');
  return (
    <View style={styles.intake}>
      <Text type="text_M_Em">{title}</Text>
      <Text type="label_M_Em" style={isOptimal ? styles.right : styles.left}>
        {`${formatThousands(from)}-${formatThousands(to)} ${t('kcal')}`}
      </Text>
      <View style={styles.track}>
        <View style={[styles.marker, isOptimal ? styles.optimal : styles.lowest]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  intake: { gap: 8, paddingBottom: 8 },
  left: { alignSelf: 'flex-start', marginLeft: '15%' },
  right: { alignSelf: 'flex-end', marginRight: '15%' },
  track: { height: 8, borderRadius: 4, backgroundColor: theme.colors.grey10 },
  marker: { position: 'absolute', top: -4, width: 32, height: 16, borderRadius: 8 },
  optimal: { right: '15%', backgroundColor: theme.colors.primary75 },
  lowest: { left: '15%', backgroundColor: theme.colors.red100 },
});
