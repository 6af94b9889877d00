import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { MockProgressWithSteps, RegularHeader } from '@/components';
import { selectors } from '@/core/selectors';
import { canGoBack, goBack, navigate, reset } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { theme } from '@/theme/theme';
import { QuizHeaderLogo } from './quiz/QuizHeaderLogo';

const steps = [
  'calculatingView:analyzingPhysical',
  'calculatingView:estimatingNeeds',
  'calculatingView:adaptingThePlan',
  'calculatingView:yourPersonalizedIsReady',
] as const;

/** Fills the wait for the summary. Without one, it leads back to the answers. */
export function CalculatingView() {
  const [isShowOver, setShowOver] = useState(false);
  const isLoading = useSelector(selectors.ui.getOnSync.summary).loading;
  const hasSummary = Boolean(useSelector(selectors.user.getSurveySummary));
  const isInFront = useIsFocused();
  useBackHandler(Routes.Calculating);

  useEffect(() => {
    if (!isShowOver || isLoading || !isInFront) return;
    if (hasSummary) navigate(Routes.Summary);
    else if (canGoBack()) goBack();
    else reset(Routes.LeadNavigator);
  }, [isShowOver, isLoading, hasSummary, isInFront]);

  return (
    <View style={styles.screen}>
      <RegularHeader withBackIcon={false}>
        <QuizHeaderLogo />
      </RegularHeader>
      <MockProgressWithSteps
        titleKey="calculatingView:generatingPlan"
        subtitleKey="calculatingView:thanksForTakingTheTime"
        steps={steps}
        onReady={() => setShowOver(true)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
});
