import { StyleSheet } from 'react-native';
import { CellWrapper, ImageListItem, SectionHeader } from '@/components';
import { Picture } from '@/components/images';
import { usePlanSelection } from '@/features/plan/selection/usePlanSelection';
import { useText } from '@/locales';
import { createLink } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';

/** The training plan that the person follows. A press shows all plans. */
export function RunningPlanCard() {
  const t = useText('workoutsView');
  const { selectedPlan } = usePlanSelection();
  return (
    <>
      <SectionHeader title={t('runningPlan')} />
      <CellWrapper>
        <ImageListItem
          customImage={
            selectedPlan && <Picture image={selectedPlan.photo} fit="cover" style={styles.picture} />
          }
          title={selectedPlan?.title ?? ''}
          subtitle={selectedPlan?.subtitle}
          // Some plans have no title here. Then a screen reader would have nothing to say about the row.
          trailLabel={selectedPlan ? undefined : t('runningPlan')}
          onPress={openPlans}
          testID="button_GoToPlanSelection"
        />
      </CellWrapper>
    </>
  );
}

const openPlans = createLink(Routes.PlanNavigator, { screen: Routes.PlanSelection });

const styles = StyleSheet.create({ picture: { width: 48, height: 48, borderRadius: 24 } });
