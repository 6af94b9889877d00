import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconClose, RegularHeader } from '@/components';
import { useScreenOn } from '@/hooks/useScreenOn';
import { useTenMinutes } from '@/hooks/useTenMinutes';
import { type TextKey, useText } from '@/locales';
import { goBack, navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useInFront } from '@/navigation/useInFront';
import { GlobalDialog } from '@/overlays/GlobalDialog';
import { theme } from '@/theme/theme';
import { leaveAssessment } from '../leaveAssessment';
import { useLeavingMark } from '../useLeavingMark';
import { PoseExercise } from './PoseExercise';

/** Somebody runs in place for a minute, and the phone counts their steps. */
export function PoseWorkoutView() {
  const t = useText();
  const isInFront = useInFront();
  const [attempt, setAttempt] = useState(1);
  const [hasFailed, setFailed] = useState(false);
  // During the exercise nobody touches the phone. Its screen would go off, and the camera with it.
  useScreenOn(useTenMinutes(isInFront, attempt));
  useLeavingMark();

  const fail = (advice: TextKey) => {
    setFailed(true);
    GlobalDialog.open({
      content: {
        titleKey: 'exceptions:somethingWentWrong',
        bodyKey: advice,
        actionLabelKey: 'common:tryAgain',
        closeLabelKey: 'mlAssessment:runWithoutCamera',
      },
      onPress: goBack,
      onCancel: leaveAssessment,
      closeOnPrimaryPress: true,
    });
  };

  return (
    <View style={styles.screen}>
      <RegularHeader
        isOverlay
        rightIcon={IconClose}
        rightName={t('common:close')}
        onPressRight={leaveAssessment}
      />
      {/* If another screen or app covers this one, the exercise ends, and begins anew when the person is back. */}
      {isInFront && !hasFailed && (
        <PoseExercise
          key={attempt}
          onLost={() => setAttempt(attempt + 1)}
          onFail={fail}
          onFinish={(steps) => navigate(Routes.MLAssessmentCalculating, { steps })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
});
