import { type BottomTabScreenProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { memo } from 'react';
import { useSelector } from 'react-redux';
import { useFeatureToggle } from '@/analytics/useFeatureToggle';
import { GrowthbookFeatureKeys } from '@/constants/features';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { selectors } from '@/core/selectors';
import { useCurrentLevelStatistics } from '@/features/plan/useCurrentLevelStatistics';
import { goBack } from '@/navigation/navigationService';
import { firstIn, Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { PressGuard } from '@/overlays/PressGuard';
import { theme } from '@/theme/theme';
import { BottomTabBar } from './BottomTabBar';
import { StackNavigator } from './StackNavigator';
import { screens } from './screens';
import { useFilesAhead } from './useFilesAhead';
import { useHomeRefresh } from './useHomeRefresh';

const Tab = createBottomTabNavigator();

const MeStack = () => <StackNavigator stack="MeTab" />;

const scene = { backgroundColor: theme.colors.nbackground };
/** In a browser, the keyboard would reach the controls of the tabs behind. Phones ignore `visibility`. */
const sceneBehind = { ...scene, visibility: 'hidden' } as const;

const readTabOptions = ({ navigation, route }: BottomTabScreenProps<ParamListBase>) => {
  const { routes, index } = navigation.getState();
  return { headerShown: false, sceneStyle: routes[index]?.key === route.key ? scene : sceneBehind };
};

export const HomeNavigator = memo(function HomeNavigator() {
  // On the tabs themselves, the back button does nothing. It only closes a screen inside a tab, such as the trophies.
  useBackHandler(Routes.HomeNavigator, goBack);
  useCurrentLevelStatistics();
  useHomeRefresh();
  useFilesAhead();
  const isCoachOn = Boolean(useFeatureToggle(GrowthbookFeatureKeys.FR_COACH));
  const isCoachSeen = useSelector(selectors.ui.getIntroduced(IntroducedKeys.COACH_NOTIF_BADGE));
  const unreadMessages = useSelector(selectors.messages.getUnreadMessageCount);
  const badges = { [Routes.CoachTab]: isCoachSeen ? 0 : 1, [Routes.RunningTab]: unreadMessages };
  return (
    <>
      <Tab.Navigator
        initialRouteName={firstIn(Routes.HomeNavigator)}
        backBehavior="none"
        screenOptions={readTabOptions}
        tabBar={({ state, navigation }) => (
          <BottomTabBar state={state} navigation={navigation} badges={badges} />
        )}
      >
        <Tab.Screen name={Routes.PlanTab} component={screens.PlanTab} />
        {isCoachOn ? (
          <Tab.Screen name={Routes.CoachTab} component={screens.CoachTab} />
        ) : (
          <Tab.Screen name={Routes.LearnTab} component={screens.LearnTab} />
        )}
        <Tab.Screen name={Routes.RunningTab} component={screens.RunTab} />
        <Tab.Screen name={Routes.EatTab} component={screens.EatTab} />
        <Tab.Screen name={Routes.MeTab} component={MeStack} />
      </Tab.Navigator>
      <GuardAfterRun />
    </>
  );
});

/** While a run slides away, the second half of a double press on Stop must not begin another one. */
const GuardAfterRun = () => useSelector(selectors.run.isRunClearing) && <PressGuard />;
