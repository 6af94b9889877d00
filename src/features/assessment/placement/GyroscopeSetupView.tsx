import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { HandledScrollView, IconClose, RegularHeader, TextPreset, TextPresetTypes } from '@/components';
import { actions } from '@/core/actions';
import { MLAsessmentAudioCues } from '@/device/audio/audioCues';
import { TarvoAudio } from '@/device/audio/TarvoAudio';
import { useScreenOn } from '@/hooks/useScreenOn';
import { useTenMinutes } from '@/hooks/useTenMinutes';
import { useText } from '@/locales';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useInFront } from '@/navigation/useInFront';
import { vibrate } from '@/platform/haptics';
import { tilt } from '@/platform/tilt';
import { isSmallHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { TarvoMLCamera } from '../TarvoMLCamera';
import { useLeavingMark } from '../useLeavingMark';
import { LevelFrame } from './LevelFrame';
import { usePlacement } from './usePlacement';

/** How long the phone has to stand still. */
const holdMs = 3000;

const advice = { below: 'pushTheBottom', valid: 'thatsItLeave', above: 'pushTheTop' } as const;

/** Helps to lean the phone against a wall in such a way that its camera sees the whole runner. */
export function GyroscopeSetupView() {
  const t = useText('mlAssessment');
  const isInFront = useInFront();
  const { pitch, placement } = usePlacement(isInFront);
  const isValid = placement === 'valid';
  useScreenOn(useTenMinutes(isInFront, placement));
  useVoice(isInFront, isValid);
  useWayOn(isInFront && isValid);
  useLeavingMark();
  useEffect(
    () => () => {
      TarvoMLCamera.cleanUp();
      TarvoAudio.finish();
    },
    [],
  );

  return (
    <View style={styles.screen}>
      <RegularHeader title={t('setUp')} rightIcon={IconClose} rightName={t('common:close')} />
      {isInFront && <tilt.Sensor pitch={pitch} />}
      <HandledScrollView>
        <View style={styles.content}>
          <LevelFrame pitch={pitch} isValid={isValid} />
          <View style={styles.texts}>
            <TextPreset type={TextPresetTypes.SPOTLIGHT_PRIMARY} title={t('nowPutYourPhone')} />
            <View collapsable={false} aria-live="polite">
              <TextPreset type={TextPresetTypes.SPOTLIGHT_PRIMARY} body={t(advice[placement])} />
            </View>
          </View>
        </View>
      </HandledScrollView>
    </View>
  );
}

/**
 * Says how to place the phone, and praises the person when it stands right. The praise is cut off if they move it
 * again.
 */
function useVoice(isInFront: boolean, isValid: boolean) {
  const dispatch = useDispatch();
  const wasValid = useRef(false);
  useEffect(() => {
    if (isInFront) dispatch(actions.audioCues.playAdHoc(MLAsessmentAudioCues.PLACE_YOUR_PHONE_WALL));
  }, [isInFront, dispatch]);
  useEffect(() => {
    if (isInFront && isValid) {
      dispatch(actions.audioCues.playAdHoc(MLAsessmentAudioCues.LEAVE_YOUR_PHONE));
      vibrate('notificationSuccess');
    } else if (isInFront && wasValid.current) TarvoAudio.pause();
    wasValid.current = isValid;
  }, [isInFront, isValid, dispatch]);
}

function useWayOn(isPlaced: boolean) {
  useEffect(() => {
    if (!isPlaced) return undefined;
    TarvoMLCamera.prepare();
    Analytics.maybeLogCustomEvent(AnalyticsEvents.MLASSESSMENT_PHONE_PLACED);
    const timer = setTimeout(() => navigate(Routes.PoseWorkout), holdMs);
    return () => clearTimeout(timer);
  }, [isPlaced]);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  content: { alignItems: 'center', gap: isSmallHeight ? 12 : 24, padding: 16 },
  texts: { gap: 8 },
});
