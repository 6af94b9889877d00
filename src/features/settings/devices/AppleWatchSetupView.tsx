import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import {
  Button,
  ButtonTypes,
  CellFrame,
  PaginatedContainer,
  type PaginatedPageProps,
  RegularHeader,
  Separator,
  Text,
  useBottomBar,
} from '@/components';
import { AppleWatchFrontGraphic, Picture } from '@/components/images';
import { useSwitch } from '@/components/motion/useSwitch';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { goBack } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { AppleWatchGraphic } from '@/overlays/AppleWatchGraphic';
import { height, isIOS, isSmallHeight, screenHeight, width } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { SetupStepCard } from './SetupStepCard';

const { LOCATION, WATCH_HEALTH } = PermissionIds;
const { nbackground } = theme.colors;

/** Leads through the setup of the watch: a welcome, two permissions of the phone, and the end. */
export function AppleWatchSetupView() {
  const t = useText('devices');
  const dispatch = useDispatch();
  const [page, setPage] = useState(0);
  const progress = useSwitch(page > 0);
  const setupCompleted = useSelector(selectors.appleWatch.isSetupCompleted);
  const goOn = () => setPage(page + 1);
  // Otherwise an iPhone's swipe would close the list of devices beneath, too.
  useBackHandler(Routes.AppleWatch, undefined, !isIOS);

  const updateAndGoBack = () => {
    dispatch(actions.appleWatch.updateAppContext({ setupCompleted }));
    goBack();
  };

  const buttons = [
    { label: t('getStarted'), onPress: goOn },
    { label: t('common:finish'), onPress: goOn, disabled: !setupCompleted },
    { label: t('common:done'), onPress: updateAndGoBack },
  ] as const;

  return (
    <View style={styles.screen}>
      <PaginatedContainer currentIndex={page}>
        <WelcomePage progress={progress} />
        <PermissionsPage onGoBack={() => setPage(0)} />
        <EndPage />
      </PaginatedContainer>
      <Footer progress={progress} isWelcome={page === 0}>
        <Button {...(buttons[page] ?? buttons[0])} testID="button_primary" />
      </Footer>
    </View>
  );
}

interface WithProgress {
  /** 0 on the first page, 1 on the others, and in between while the page changes. */
  progress: SharedValue<number>;
}

function WelcomePage({ progress, focused }: WithProgress & PaginatedPageProps) {
  const t = useText('devices');
  const fading = useAnimatedStyle(() => ({ opacity: 1 - progress.value }));
  return (
    <>
      {hasBanner && (
        <Animated.View style={[styles.banner, fading]}>
          <Picture image={AppleWatchFrontGraphic} style={styles.bannerPicture} />
          <LinearGradient colors={[`${nbackground}00`, nbackground]} style={styles.bannerEnd} />
        </Animated.View>
      )}
      <View style={[styles.page, !hasBanner && styles.belowStatusBar]}>
        <Text type="title_L" center role="heading" aria-level={1}>
          {t('welcomeToTarvo')}
        </Text>
        <Text colorKey="grey75" center style={styles.text}>
          {t('thisWillOnlyTake')}
        </Text>
        <ArrivingWatch isHere={focused} />
      </View>
    </>
  );
}

/** On a low screen, the banner would push the watch below it out of sight. */
const hasBanner = !isSmallHeight;

function PermissionsPage({ onGoBack }: { onGoBack: () => void }) {
  const t = useText('devices');
  const dispatch = useDispatch();
  const hasLocation = useSelector(selectors.permissions.isAnyLocationGranted);
  const hasHealth = useSelector(selectors.permissions.isPermissionGranted(WATCH_HEALTH));
  const healthStatus = useSelector(selectors.permissions.getStatus(WATCH_HEALTH));
  const ask = (id: PermissionIds) => dispatch(actions.permissions.tryRequestPermission(id));
  return (
    <>
      <RegularHeader
        title={t('setUp')}
        onGoBack={onGoBack}
        rightLabel={t('common:cancel')}
        onPressRight={goBack}
      />
      <CellFrame noOverflow style={styles.panel}>
        <SetupStepCard
          title={t('locationServices')}
          descriptionKey="devices:thisWillEnsureAccurate"
          completed={hasLocation}
          onPress={() => ask(LOCATION)}
          testID="button_setUpLocation"
        />
        <Separator />
        <SetupStepCard
          title="Apple Health"
          descriptionKey="devices:chooseHeartRate"
          completed={hasHealth}
          onPress={() => ask(WATCH_HEALTH)}
          testID="button_setUpHealth"
        />
      </CellFrame>
      {healthStatus === PermissionStatus.BLOCKED && (
        <Text type="label_M" colorKey="grey75" style={styles.hint}>
          {t('permissions:healthDeniedError')}
        </Text>
      )}
    </>
  );
}

function EndPage({ focused }: PaginatedPageProps) {
  const t = useText('devices');
  return (
    <View style={[styles.page, styles.belowStatusBar, styles.end]}>
      <Text type="title_L" center role="heading" aria-level={1}>
        {t('setupCompleted')}
      </Text>
      <Text colorKey="grey75" center style={styles.text}>
        {t('tarvoAWReady')}
      </Text>
      <ArrivingWatch isHere={focused} />
    </View>
  );
}

function ArrivingWatch({ isHere = false }: { isHere?: boolean }) {
  const distance = useSharedValue(screenHeight / 2);
  useEffect(() => {
    distance.value = withTiming(isHere ? 0 : screenHeight / 2, { duration: 600 });
  }, [distance, isHere]);
  return <AppleWatchGraphic anim={distance} />;
}

/**
 * Only the first page has a second button, "Set up later". On the others, the header has a button to leave, and the
 * footer sinks by the height of the second button.
 */
function Footer({
  progress,
  isWelcome,
  children,
}: WithProgress & { isWelcome: boolean; children: ReactNode }) {
  const t = useText('devices');
  const handleLayout = useBottomBar();
  const sinking = useAnimatedStyle(() => ({ transform: [{ translateY: progress.value * buttonHeight }] }));
  const fading = useAnimatedStyle(() => ({ opacity: 1 - progress.value }));
  return (
    <Animated.View onLayout={handleLayout} style={[styles.footer, sinking]}>
      {children}
      <Animated.View style={fading} aria-hidden={!isWelcome}>
        <Button
          type={ButtonTypes.TERTIARY}
          label={t('setupLater')}
          onPress={goBack}
          disabled={!isWelcome}
          testID="button_setUpLater"
        />
      </Animated.View>
    </Animated.View>
  );
}

const buttonHeight = 48;
const footerHeight = 8 + 2 * buttonHeight + theme.footer;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: nbackground },
  banner: { height: theme.headers.inner + width * 0.54, overflow: 'hidden' },
  /** Cut off where the ring on the watch is whole, and begins right below the phone's own clock. */
  bannerPicture: { width: '100%', marginTop: theme.headers.inner - width * 0.45 },
  bannerEnd: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 120 },
  page: { padding: 16 },
  belowStatusBar: { paddingTop: theme.headers.inner + 16 },
  end: { minHeight: height - footerHeight, justifyContent: 'center' },
  text: { marginTop: 8, marginBottom: 24 },
  panel: { margin: 16 },
  hint: { marginHorizontal: 32 },
  footer: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: theme.footer },
});
