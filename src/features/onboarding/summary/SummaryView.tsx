import { Fragment, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import {
  Button,
  CellFrame,
  type CustomBottomSheetHandle,
  HandledScrollView,
  Icon,
  IconCheckmark,
  IconInfo,
  InfoBox,
  InfoBoxTypes,
  LargeHeader,
  MarkupText,
  MenuListItem,
  TDLFooter,
  TDLSeparator,
  Text,
} from '@/components';
import { LOWEST_HEALTHY_BMI, RISKY_AGE, RISKY_BMI } from '@/constants/health';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { SummaryMetricsCard } from '@/features/account/SummaryMetricsCard';
import { useAttention } from '@/hooks/useAttention';
import { useText } from '@/locales';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { FullScreenTransition } from '@/overlays/FullScreenTransition';
import { SourcesSheet } from '@/overlays/SourcesSheet';
import { SummarySourceData } from '@/overlays/summarySources';
import { theme } from '@/theme/theme';
import { calculateBMI } from '@/utils/calculateBMI';
import { predictFirstMonths } from './predictFirstMonths';
import { SummaryBeforeAfter } from './SummaryBeforeAfter';
import { SummaryNoEquipmentCard } from './SummaryNoEquipmentCard';
import { SummaryWeightLossCalendar } from './SummaryWeightLossCalendar';
import { SummaryWeightLossPrediction } from './SummaryWeightLossPrediction';
import { summaryBodyChanges, summaryPoints } from './summaryTables';

/** What running could do for the person who has just answered. From here they sign in for the first time. */
export function SummaryView() {
  const t = useText('summaryView');
  const summary = useSelector(selectors.user.getSurveySummary);
  const { hasHealthProblem } = useSelector(selectors.user.getLead);
  const unitSystem = useSelector(selectors.user.getUnitSystem);
  const forecast = predictFirstMonths(summary, unitSystem);
  const isAtRisk =
    hasHealthProblem ||
    (summary &&
      (summary.client_age >= RISKY_AGE || summary.bmi >= RISKY_BMI || summary.bmi < LOWEST_HEALTHY_BMI));
  const targetBmi = calculateBMI(summary?.desired_weight_in_kg, summary?.height_in_cm);
  const scrollValue = useSharedValue(0);
  const sources = useRef<CustomBottomSheetHandle>(null);
  const heading = useAttention(true);
  const start = useStart();
  useBackHandler(Routes.Summary);

  return (
    <View style={styles.screen}>
      <LargeHeader title={t('summary')} titleRef={heading} scrollValue={scrollValue} />
      <HandledScrollView scrollValue={scrollValue} style={styles.page} contentContainerStyle={styles.content}>
        <View style={styles.cards}>
          {!isAtRisk && (
            <InfoBox
              type={InfoBoxTypes.SUCCESS}
              title={t('youreSafe')}
              body={t('weveDeterminedThatRunning')}
            />
          )}
          {summary && <SummaryMetricsCard summary={summary} />}
          {forecast && <Forecast {...forecast} />}
          {targetBmi < LOWEST_HEALTHY_BMI && (
            <InfoBox type={InfoBoxTypes.INFO} body={t('lowTargetBmiWarning')} />
          )}
          <SummaryNoEquipmentCard />
          {forecast && <SummaryBeforeAfter changes={summaryBodyChanges} />}
          <Points />
          <CellFrame>
            <MenuListItem
              title={t('knowledge:sources')}
              icon={IconInfo}
              onPress={() => sources.current?.open()}
              testID="button_sources"
            />
          </CellFrame>
          <InfoBox type={InfoBoxTypes.ATTENTION} title={t('disclaimer')} body={t('summaryDisclaimer')} />
        </View>
      </HandledScrollView>
      <TDLFooter>
        <Button label={t('startNow')} onPress={start} testID="button_startNow" />
      </TDLFooter>
      <SourcesSheet ref={sources} entries={SummarySourceData} footerSize={theme.footer + 16} />
    </View>
  );
}

function useStart() {
  const t = useText('registerView');
  const { email } = useSelector(selectors.user.getLead);
  return () => {
    Analytics.maybeLogCustomEvent(AnalyticsEvents.QUIZ_SUMMARY_START);
    FullScreenTransition.open(t('finishingUp'), actions.session.initAuth(email ?? '', true, undefined, true));
  };
}

/** The weight that can be lost, until when, and how it begins. */
function Forecast({
  months,
  loss,
  startWeight,
  endWeight,
  firstWeek,
}: NonNullable<ReturnType<typeof predictFirstMonths>>) {
  return (
    <CellFrame p={16}>
      <MarkupText
        type="title_S"
        center
        role="heading"
        aria-level={2}
        textKey="summaryView:basedOnYourAnswers"
        values={{ weight: loss, count: months }}
        elements={highlight}
      />
      <MarkupText
        colorKey="grey75"
        center
        textKey="summaryView:weEvaluatedYourAnswers"
        elements={highlight}
        style={styles.evaluation}
      />
      <TDLSeparator mt={16} />
      <SummaryWeightLossPrediction startWeight={startWeight} endWeight={endWeight} months={months} />
      <TDLSeparator mt={16} mb={16} />
      <SummaryWeightLossCalendar difference={firstWeek} />
    </CellFrame>
  );
}

const highlight = { color: { colorKey: 'primary75' } } as const;

function Points() {
  const t = useText('summaryView');
  return (
    <View>
      <Text type="title_M" role="heading" aria-level={2} style={styles.pointsTitle}>
        {t('getPersonalized')}
      </Text>
      {summaryPoints.map((point) => (
        <Fragment key={point}>
          <View style={styles.point}>
            <Icon icon={IconCheckmark} color="primary75" />
            <Text style={styles.pointText}>{t(point)}</Text>
          </View>
          <TDLSeparator />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  page: { flex: 1 },
  content: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 32 },
  cards: { gap: 16 },
  evaluation: { marginTop: 8 },
  pointsTitle: { marginTop: 16, marginBottom: 8 },
  point: { flexDirection: 'row', gap: 16, paddingVertical: 16 },
  pointText: { flex: 1 },
});
