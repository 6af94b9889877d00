import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { enabledFeatures } from '@/analytics/enabledFeatures';
import { Routes } from '@/navigation/routes';
import { useScreenOptions } from '@/navigation/screenOptions';
import { useDynamicGestures } from '@/navigation/useDynamicGestures';
import { EatNavigator } from './EatNavigator';
import { HomeNavigator } from './HomeNavigator';
import { LearnNavigator } from './LearnNavigator';
import { MeNavigator } from './MeNavigator';
import { MLAssessmentNavigator } from './MLAssessmentNavigator';
import { PlanNavigator } from './PlanNavigator';
import { SettingsNavigator } from './SettingsNavigator';
import { StreakNavigator } from './StreakNavigator';
import { screens } from './screens';
import { TrainingNavigator } from './TrainingNavigator';

const Stack = createNativeStackNavigator();

const withoutSwipe = { gestureEnabled: false };

/** Everything that a signed-in person sees: the tabs, and over them one stack for each feature. */
export const ClientNavigator = memo(function ClientNavigator() {
  useDynamicGestures();
  return (
    <Stack.Navigator initialRouteName={Routes.HomeNavigator} screenOptions={useScreenOptions('nbackground')}>
      <Stack.Screen name={Routes.HomeNavigator} component={HomeNavigator} options={withoutSwipe} />
      <Stack.Screen name={Routes.LearnNavigator} component={LearnNavigator} />
      <Stack.Screen name={Routes.MeNavigator} component={MeNavigator} />
      <Stack.Screen name={Routes.SettingsNavigator} component={SettingsNavigator} />
      <Stack.Screen name={Routes.EatNavigator} component={EatNavigator} />
      <Stack.Screen
        name={Routes.TrainingNavigator}
        component={TrainingNavigator}
        options={useScreenOptions('backgroundTransparent', withoutSwipe)}
      />
      <Stack.Screen name={Routes.PlanNavigator} component={PlanNavigator} />
      <Stack.Screen name={Routes.StreaksNavigator} component={StreakNavigator} options={withoutSwipe} />
      <Stack.Screen
        name={Routes.MLAssessmentNavigator}
        component={MLAssessmentNavigator}
        options={withoutSwipe}
      />
      {enabledFeatures.optimove && (
        <Stack.Screen name={Routes.MessageCenter} component={screens.MessageCenter} />
      )}
    </Stack.Navigator>
  );
});
