import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { HandledScrollView, RegularHeader } from '@/components';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';
import { PlanSelectionCard } from './PlanSelectionCard';
import { getPlanCardOptions } from './planOptions';
import { usePlanSelection } from './usePlanSelection';

/** The training plans to choose from. */
export function PlanSelectionView() {
  const t = useText();
  const scrollValue = useSharedValue(0);
  const { trainingPlanGroups, selectedPlan, onPlanSelectionCardPress } = usePlanSelection();
  return (
    <View style={styles.screen}>
      <RegularHeader title={t('appStore:runningPlans')} scrollValue={scrollValue} />
      <HandledScrollView scrollValue={scrollValue} contentContainerStyle={styles.cards}>
        {trainingPlanGroups.map((plan) => {
          const isSelected = plan === selectedPlan;
          return (
            <PlanSelectionCard
              key={plan.trainingPlanGroup}
              {...plan}
              isSelected={isSelected}
              badgeLabel={isSelected ? t('subscriptionManagement:active') : undefined}
              buttonLayout={getPlanCardOptions(isSelected, t)}
              onPress={onPlanSelectionCardPress}
              testID="card"
            />
          );
        })}
      </HandledScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  cards: { padding: 16, paddingBottom: theme.footer },
});
