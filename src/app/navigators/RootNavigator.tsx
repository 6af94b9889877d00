import { DefaultTheme, NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { SplashScreen } from '@/app/SplashScreen';
import { sheetContents } from '@/app/sheetContents';
import { ENV, Environments } from '@/config/config';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { linking } from '@/navigation/linking';
import { navigationRef } from '@/navigation/navigationRef';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { screenOptions } from '@/navigation/screenOptions';
import { Overlays } from '@/overlays/Overlays';
import { shake } from '@/platform/shake';
import { theme } from '@/theme/theme';
import { HomeNavigator } from './HomeNavigator';
import { SharedNavigator } from './SharedNavigator';
import { LockableStackNavigator } from './StackNavigator';
import { StreakNavigator } from './StreakNavigator';

const Stack = createNativeStackNavigator();

const { primary75, background, foreground, grey100, grey10, red100 } = theme.colors;
const navigationTheme = {
  ...DefaultTheme,
  colors: {
    primary: primary75,
    background,
    card: foreground,
    text: grey100,
    border: grey10,
    notification: red100,
  },
};

/**
 * People who are signed in get the stack `Client`, all others get `Lead`. When somebody signs in or out, one replaces
 * the other by itself: nobody has to navigate there.
 */
export function RootNavigator() {
  const dispatch = useDispatch();
  const isSignedIn = Boolean(useSelector(selectors.session.getSessionToken));
  const needsQuiz = useSelector(selectors.user.getNeedsQuiz);
  const isClient = isSignedIn && !needsQuiz;

  useEffect(() => void dispatch(actions.app.onMount()), [dispatch]);
  useEffect(() => (ENV === Environments.STAGING ? shake.onShake(openDevPanel) : undefined), []);

  const logScreen = (state: NavigationState | undefined) =>
    Analytics.maybeLogScreenTransition(state, isClient ? Routes.ClientNavigator : Routes.LeadNavigator);
  const handleReady = () => {
    // The screen with which the app opens is no change. It comes first, because a workflow may open another at once.
    logScreen(navigationRef.getRootState());
    dispatch(actions.navigation.setNavigationReady());
    Analytics.maybeOnNavigationReady();
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={navigationTheme}
      linking={linking}
      documentTitle={{ enabled: false }}
      onReady={handleReady}
      onStateChange={logScreen}
      onUnhandledAction={dropRequest}
    >
      <Overlays sheetContents={sheetContents}>
        <Stack.Navigator screenOptions={screenOptions}>
          {isClient ? (
            <Stack.Screen name={Routes.ClientNavigator} component={ClientNavigator} />
          ) : (
            <Stack.Screen name={Routes.LeadNavigator} component={LeadNavigator} />
          )}
          <Stack.Screen name={Routes.SharedNavigator} component={SharedNavigator} />
        </Stack.Navigator>
      </Overlays>
      <SplashScreen />
    </NavigationContainer>
  );
}

const stacksOfClient = { Home: HomeNavigator, Streaks: StreakNavigator };

/** Everything that a signed-in person sees: the tabs, and over them one stack for each feature. */
const ClientNavigator = () => <LockableStackNavigator stack="Client" stacks={stacksOfClient} />;
const LeadNavigator = () => <LockableStackNavigator stack="Lead" />;

const openDevPanel = () => navigate(Routes.SharedNavigator, { screen: Routes.DevPanel });

/** Nothing is reported if a request can't be carried out: the screen that it was meant for may have been closed. */
const dropRequest = () => {};
