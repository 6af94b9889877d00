import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { Routes } from '@/navigation/routes';
import { useScreenOptions, verticalScreenOptions } from '@/navigation/screenOptions';
import { useStackAnimation } from '@/navigation/useStackAnimation';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

export const MeNavigator = memo(function MeNavigator() {
  useStackAnimation([{ screen: Routes.WeightLog, animation: 'slide_from_bottom' }]);
  return (
    <Stack.Navigator screenOptions={useScreenOptions('nbackground')}>
      <Stack.Screen name={Routes.WeightHistory} component={screens.WeightHistory} />
      <Stack.Screen name={Routes.HistoryWorkout} component={screens.HistoryWorkout} />
      <Stack.Screen name={Routes.WorkoutHistory} component={screens.WorkoutHistory} />
      <Stack.Group screenOptions={verticalScreenOptions}>
        <Stack.Screen name={Routes.WeightLog} component={screens.WeightLog} />
      </Stack.Group>
    </Stack.Navigator>
  );
});
