import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { Routes } from '@/navigation/routes';
import { useScreenOptions } from '@/navigation/screenOptions';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

/** Lies inside its tab, so that the tab bar stays. */
export const MeStack = memo(function MeStack() {
  return (
    <Stack.Navigator screenOptions={useScreenOptions('nbackground')}>
      <Stack.Screen name={Routes.Profile} component={screens.Profile} />
      <Stack.Screen name={Routes.AchievementTrophies} component={screens.AchievementTrophies} />
    </Stack.Navigator>
  );
});
