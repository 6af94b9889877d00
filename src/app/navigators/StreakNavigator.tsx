import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { Routes } from '@/navigation/routes';
import { useScreenOptions, verticalScreenOptions } from '@/navigation/screenOptions';
import { useBackHandler } from '@/navigation/useBackHandler';
import { useStackAnimation } from '@/navigation/useStackAnimation';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

export const StreakNavigator = memo(function StreakNavigator() {
  useBackHandler(Routes.StreaksNavigator);
  useStackAnimation([{ screen: Routes.StreakTrophyShare, animation: 'slide_from_bottom' }]);
  return (
    <Stack.Navigator initialRouteName={Routes.Streak} screenOptions={useScreenOptions('nbackground')}>
      <Stack.Screen name={Routes.Streak} component={screens.Streak} options={{ gestureEnabled: false }} />
      <Stack.Group screenOptions={verticalScreenOptions}>
        <Stack.Screen name={Routes.StreakTrophyShare} component={screens.StreakTrophyShare} />
        <Stack.Screen name={Routes.Achievements} component={screens.Achievements} />
      </Stack.Group>
    </Stack.Navigator>
  );
});
