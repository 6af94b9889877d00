import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { Routes } from '@/navigation/routes';
import { useScreenOptions } from '@/navigation/screenOptions';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

export const PlanNavigator = memo(function PlanNavigator() {
  return (
    <Stack.Navigator screenOptions={useScreenOptions('nbackground')}>
      <Stack.Screen name={Routes.FullPlan} component={screens.FullPlan} />
      <Stack.Screen name={Routes.PlanWorkout} component={screens.PlanWorkout} />
      <Stack.Screen name={Routes.PlanSelection} component={screens.PlanSelection} />
      <Stack.Screen name={Routes.PlanSelectionDescription} component={screens.PlanSelectionDescription} />
      <Stack.Screen name={Routes.ExerciseDescription} component={screens.ExerciseDescription} />
      <Stack.Screen name={Routes.HeartRateInfo} component={screens.HRInfo} />
    </Stack.Navigator>
  );
});
