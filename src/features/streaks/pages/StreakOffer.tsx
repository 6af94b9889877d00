import { StyleSheet, View } from 'react-native';
import { IconRunShoe, type PaginatedPageProps, TextPreset, TextPresetTypes } from '@/components';
import { useText } from '@/locales';
import { RoundIcon } from './RoundIcon';

/** Asks for the next goal, in runs. */
export function StreakOffer({ goal }: PaginatedPageProps & { goal: number }) {
  const t = useText('streaks');
  return (
    <View style={styles.page}>
      <RoundIcon icon={IconRunShoe} />
      <TextPreset
        type={TextPresetTypes.SPOTLIGHT_PRIMARY}
        title={t('canYouMakeItToRuns', { count: goal })}
        body={t('begginersWhoCompleteTheirPlan')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
});
