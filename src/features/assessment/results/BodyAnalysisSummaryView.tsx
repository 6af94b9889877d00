import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import {
  Button,
  HandledScrollView,
  HeartRateZonesExplainer,
  LargeHeader,
  MissingCard,
  TDLFooter,
  Text,
  TextPreset,
  TextPresetTypes,
} from '@/components';
import { FeedbackSources } from '@/constants/feedback';
import { StreakActions } from '@/constants/streaks';
import { Genders } from '@/constants/user';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { SummaryMetricsCard } from '@/features/account/SummaryMetricsCard';
import { useText } from '@/locales';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { useParams } from '@/navigation/useParams';
import type { SurveySummary } from '@/records/user';
import { theme } from '@/theme/theme';
import { keepTogether } from '@/utils/texts';
import { BodyAnalysisIndicator } from './BodyAnalysisIndicator';
import { CaloriesIntake } from './CaloriesIntake';
import { getMlAssessmentBodyFat } from './getMlAssessmentBodyFat';
import { getMlAssessmentLMI } from './getMlAssessmentLMI';
import { ResultCard } from './ResultCard';
import { RunningPlanAnalysis } from './RunningPlanAnalysis';

/** What the assessment and the questionnaire say about the runner. From here it goes on as after a first run. */
export function BodyAnalysisSummaryView() {
  const t = useText('mlAssessmentSummary');
  const dispatch = useDispatch();
  const { steps = 0 } = useParams<typeof Routes.BodyAnalysisSummary>();
  const summary = useSelector(selectors.user.getSurveySummary);
  const isFetching = useSelector(selectors.ui.getOnSync.summary).loading;
  const zones = useSelector(selectors.user.getHRZones);
  const scrollValue = useSharedValue(0);
  useBackHandler(Routes.BodyAnalysisSummary);

  const isMissing = !summary;
  const fetchSummary = useCallback(() => void dispatch(actions.quiz.fetchSuverySummary(true)), [dispatch]);
  useEffect(() => {
    if (isMissing) fetchSummary();
  }, [isMissing, fetchSummary]);

  const showPlan = () =>
    dispatch(
      actions.streaks.setPendingStreakAction({
        action: StreakActions.INCREASED,
        isInPostWorkoutFlow: true,
        isFirstRun: true,
        leaveActions: { postTransitionAction: actions.run.askUserReview(FeedbackSources.FIRST_RUN) },
      }),
    );

  return (
    <View style={styles.screen}>
      <LargeHeader title={t('yourResultsAreReady')} scrollValue={scrollValue} />
      <HandledScrollView scrollValue={scrollValue} style={styles.page} contentContainerStyle={styles.content}>
        <View style={styles.cards}>
          <Text colorKey="grey75">{t('weAnalyzedYourBody')}</Text>
          {summary ? (
            <>
              <SummaryMetricsCard summary={summary} />
              <Chapter title={t('bodyScanAnalysis')} body={t('letsTakeALook')} />
              <BodyFigures summary={summary} />
              <CaloriesIntake
                optimalRange={summary.optimal_calorie_intake}
                maxRange={summary.lowest_calorie_intake}
              />
            </>
          ) : (
            <View style={styles.wide}>
              <MissingCard text="unexpected_summary" isLoading={isFetching} onRetry={fetchSummary} />
            </View>
          )}
          <Chapter title={t('yourRunningPlan')} body={t('basedOnYourAge')} />
          <RunningPlanAnalysis steps={steps} />
          <ResultCard title={t('recommendedHRZ')}>
            <Text colorKey="grey75" center>
              {t('stayWithinZones')}
            </Text>
            <View style={[styles.wide, styles.zones]}>
              <HeartRateZonesExplainer zones={zones} />
            </View>
            <Text type="label_M" colorKey="grey75">
              {t('heartRateIsTheNumber')}
            </Text>
          </ResultCard>
        </View>
      </HandledScrollView>
      <TDLFooter>
        <Button label={t('seeMyPlan')} onPress={showPlan} testID="button_startNow" />
      </TDLFooter>
    </View>
  );
}

const Chapter = ({ title, body }: { title: string; body: string }) => (
  <TextPreset
    type={TextPresetTypes.SPOTLIGHT_PRIMARY}
    overrideIsCentered={false}
    title={title}
    body={body}
    style={styles.chapter}
  />
);

/** Estimated from the answers of the questionnaire: the camera has only counted steps. */
function BodyFigures({ summary }: { summary: SurveySummary }) {
  const t = useText('mlAssessmentSummary');
  const gender = useSelector(selectors.user.getGender);
  const fat = getMlAssessmentBodyFat(gender, summary.client_age, summary.bmi);
  if (!fat) return null;
  const lean = getMlAssessmentLMI(fat.bodyFat, summary.height_in_cm, summary.weight_in_kg, gender);
  const range = gender === Genders.FEMALE ? 'referenceRangeWomen' : 'referenceRangeMen';
  const subtitle = t(range, { ageRange: keepTogether(fat.ageRangeLabel) });
  return (
    <>
      <BodyAnalysisIndicator
        title={t('bodyFatPercentage')}
        subtitle={subtitle}
        subtext={t('bfpMeasures')}
        ranges={fat.ranges}
        value={fat.bodyFat}
        displaySuffix="%"
      />
      {lean && (
        <BodyAnalysisIndicator
          title={t('yourLMI')}
          subtitle={subtitle}
          subtext={t('leanMassIndexMeasures')}
          ranges={lean.ranges}
          value={lean.lmi}
          displaySuffix="kg/m2"
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  page: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 24 },
  cards: { gap: 16 },
  chapter: { marginTop: 24 },
  /** Takes back the page's padding, because the cards in here have their own. */
  wide: { marginHorizontal: -16 },
  zones: { marginBottom: -8 },
});
