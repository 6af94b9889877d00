import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { MockProgressWithSteps, REGULAR_HEADER_HEIGHT } from '@/components';
import { actions } from '@/core/actions';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { useParams } from '@/navigation/useParams';
import { theme } from '@/theme/theme';
import { leaveAssessment } from '../leaveAssessment';

const stages = [
  'mlAssessment:analyzingMotion',
  'mlAssessment:calculatingRunningLevel',
  'mlAssessment:finalizingRunningPlan',
] as const;

/** Saves the counted steps as the first run, from which the server makes a plan. */
export function MLAsessmentCalculatingView() {
  const dispatch = useDispatch();
  const { steps } = useParams<typeof Routes.MLAssessmentCalculating>();
  const isInFront = useIsFocused();
  const [isShowOver, setShowOver] = useState(false);
  useBackHandler(Routes.MLAssessmentCalculating);

  useEffect(() => {
    if (!steps) {
      leaveAssessment();
      return;
    }
    dispatch(actions.quiz.fetchSuverySummary(true));
    dispatch(actions.firstRun.markMLAssessmentCompleted(steps));
  }, [steps, dispatch]);

  useEffect(() => {
    if (isShowOver && isInFront) navigate(Routes.BodyAnalysisSummary, { steps });
  }, [isShowOver, isInFront, steps]);

  return (
    <View style={styles.screen}>
      <MockProgressWithSteps
        titleKey="mlAssessment:generatingYouPlan"
        steps={stages}
        onReady={() => setShowOver(true)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: REGULAR_HEADER_HEIGHT, backgroundColor: theme.colors.nbackground },
});
