import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import {
  ActionBar,
  ActionBarTypes,
  FLOATING_BAR_ROOM,
  FloatingBar,
  HandledScrollView,
  Icon,
  IconBullet,
  Row,
  ScalableImageHeader,
  ScalableImageHeaderOverlay,
  Text,
} from '@/components';
import { Picture } from '@/components/images';
import { PlanCardButtons } from '@/constants/plan';
import { TrainingPlanGroup } from '@/constants/user';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { canGoBack, goBack, navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useParams } from '@/navigation/useParams';
import { getPlanDescriptionOptions } from './planOptions';
import { usePlanSelection } from './usePlanSelection';

/** What a training plan is for, whom it suits and how long it takes. */
export function PlanSelectionDescriptionView() {
  const t = useText('workoutsFullPlan');
  const scrollValue = useSharedValue(0);
  const ownGroup = useSelector(selectors.user.getTrainingPlanGroup);
  const { planDescriptionMap, openModal } = usePlanSelection();
  const { trainingPlanGroup = ownGroup } = useParams<typeof Routes.PlanSelectionDescription>();
  // A link can name a plan that isn't on offer, and so can the runner's profile.
  const group = planDescriptionMap[trainingPlanGroup] ? trainingPlanGroup : TrainingPlanGroup.FIVE_K;
  const plan = planDescriptionMap[group];
  if (!plan) return null;

  const leave = () => (canGoBack() ? goBack() : navigate(Routes.HomeNavigator, { screen: Routes.PlanTab }));
  return (
    <View style={styles.screen}>
      <ScalableImageHeaderOverlay
        scrollValue={scrollValue}
        title={plan.title}
        titleOffset={56}
        overrideStatusBar="dark-content"
        onBack={leave}
      />
      <HandledScrollView scrollValue={scrollValue}>
        <ScalableImageHeader
          CustomImageComponent={<Picture image={plan.photo} fit="cover" style={StyleSheet.absoluteFill} />}
          withGradient={false}
          scrollValue={scrollValue}
        />
        <View style={styles.texts}>
          <View style={styles.title}>
            <Text type="title_L" role="heading" aria-level={1}>
              {plan.title}
            </Text>
            <Text colorKey="grey75">{plan.subtitle}</Text>
          </View>
          <Section title={t('common:overview')} text={plan.overview} />
          <Section title={t('experienceLevel')} text={plan.experienceLevel} />
          <Section title={t('firstRun:duration')} text={plan.duration} />
        </View>
      </HandledScrollView>
      <FloatingBar>
        <ActionBar
          type={ActionBarTypes.DARK}
          options={getPlanDescriptionOptions(group === ownGroup, t)}
          onSelected={(button) => (button === PlanCardButtons.START ? openModal(group) : leave())}
        />
      </FloatingBar>
    </View>
  );
}

const Section = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.section}>
    <Row alignCenter style={styles.heading}>
      <Icon icon={IconBullet} color="grey100" />
      <Text type="text_M_Em" role="heading" aria-level={2}>
        {title}
      </Text>
    </Row>
    <Text colorKey="grey75">{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  texts: { gap: 32, padding: 16, paddingBottom: FLOATING_BAR_ROOM + 16 },
  title: { gap: 8 },
  section: { gap: 8 },
  heading: { marginLeft: -8 },
});
