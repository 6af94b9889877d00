import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button, RegularHeader, TDLFooter } from '@/components';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { isOnTop, navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { tilt } from '@/platform/tilt';
import { theme } from '@/theme/theme';
import { leaveWithoutCamera } from '../leaveAssessment';
import { TarvoMLCamera } from '../TarvoMLCamera';
import { useLeavingMark } from '../useLeavingMark';
import { TutorialVideo } from './TutorialVideo';

const { CAMERA } = PermissionIds;

/** Shows what will happen, and asks for the camera. */
export function MLAssessmentView() {
  const t = useText('mlAssessment');
  const dispatch = useDispatch();
  const [isPaused, setPaused] = useState(false);
  const isRefused = useSelector(selectors.permissions.isPermissionRefused(CAMERA));
  useLeavingMark();

  const start = async () => {
    setPaused(true);
    // The tilt comes before the camera: a browser only shows its question right after a press, and the answer to the
    // one about the camera can take a while.
    if (!(await tilt.request())) leaveWithoutCamera();
    else if (isRefused) leaveWithoutCamera(askForCamera);
    else askForCamera();
  };

  const askForCamera = () => dispatch(actions.permissions.tryRequestPermission(CAMERA, goOn));

  const goOn = (status?: PermissionStatus) => {
    // The person may have gone back while the system asked.
    if (!isOnTop(Routes.MLAssessment)) return;
    if (status !== PermissionStatus.GRANTED) {
      leaveWithoutCamera();
      return;
    }
    navigate(Routes.GyroscopeSetup);
    TarvoMLCamera.prepare();
  };

  return (
    <View style={styles.screen}>
      <RegularHeader title={t('howItWorks')} />
      <View style={styles.clip}>
        <TutorialVideo isPaused={isPaused} onPlay={() => setPaused(false)} />
      </View>
      <TDLFooter>
        <Button label={t('letsStart')} onPress={start} testID="button_next" />
      </TDLFooter>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  clip: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
});
