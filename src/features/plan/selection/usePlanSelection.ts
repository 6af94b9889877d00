import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { IconWarning } from '@/components/icons';
import { PlanCardButtons } from '@/constants/plan';
import type { TrainingPlanGroup } from '@/constants/user';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useBusySheet } from '../useBusySheet';
import { createPlanCards, createPlanDescriptions } from './planGroups';

/** The training plans on offer, the runner's own among them, and the way from one to another. */
export function usePlanSelection() {
  const t = useText('workoutsFullPlan');
  const ownGroup = useSelector(selectors.user.getTrainingPlanGroup);
  const { loading } = useSelector(selectors.ui.getOnSync.trainingPlanGroupChange);
  const openSheet = useBusySheet(loading);
  const trainingPlanGroups = useMemo(() => createPlanCards(t), [t]);
  const planDescriptionMap = useMemo(() => createPlanDescriptions(t), [t]);

  const nameOf = (group: TrainingPlanGroup) =>
    planDescriptionMap[group]?.title ?? t('workoutsView:runningPlan');
  /** The workflow closes the sheet once the server has switched to the plan. If that fails, the sheet stays open. */
  const openModal = (group: TrainingPlanGroup) =>
    openSheet({
      icon: IconWarning,
      title: 'workoutsFullPlan:startPlan',
      titleArguments: { planName: nameOf(group) },
      body: 'workoutsFullPlan:startPlanDisclaimer',
      bodyArguments: { planName: nameOf(ownGroup) },
      buttonLabel: t('stayOnPlan', { planName: nameOf(ownGroup) }),
      secondaryButtonLabel: 'workoutsFullPlan:switchToPlan',
      secondaryButtonLabelArguments: { planName: nameOf(group) },
      closeOnSecondary: false,
      secondaryButtonCallbackOrActions: actions.workoutsPlan.changeTrainingPlanGroup(group),
    });
  const onPlanSelectionCardPress = (button: PlanCardButtons, trainingPlanGroup: TrainingPlanGroup) => {
    if (button === PlanCardButtons.START) openModal(trainingPlanGroup);
    if (button !== PlanCardButtons.VIEW) return;
    const screen = Routes.PlanSelectionDescription;
    navigate(Routes.PlanNavigator, { screen, params: { trainingPlanGroup } });
  };
  return {
    trainingPlanGroups,
    planDescriptionMap,
    selectedPlan: trainingPlanGroups.find(({ trainingPlanGroup }) => trainingPlanGroup === ownGroup),
    openModal,
    onPlanSelectionCardPress,
  };
}
