import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { Routes } from '@/navigation/routes';
import { useScreenOptions, verticalScreenOptions } from '@/navigation/screenOptions';
import { useDynamicGestures } from '@/navigation/useDynamicGestures';
import { useStackAnimation } from '@/navigation/useStackAnimation';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

export const TrainingNavigator = memo(function TrainingNavigator() {
  useDynamicGestures();
  useStackAnimation([
    { screen: Routes.FreeRun, animation: 'slide_from_bottom' },
    { screen: Routes.PlanTraining, animation: 'slide_from_bottom' },
  ]);
  return (
    <Stack.Navigator screenOptions={useScreenOptions('nbackground')}>
      <Stack.Group screenOptions={useScreenOptions('backgroundTransparent', verticalScreenOptions)}>
        <Stack.Screen name={Routes.PlanTraining} component={screens.PlanTraining} />
        <Stack.Screen name={Routes.FreeRun} component={screens.FreeRun} />
      </Stack.Group>
      <Stack.Screen
        name={Routes.RunSummary}
        component={screens.RunSummary}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen name={Routes.TreadmillDataInput} component={screens.TreadmillDataInput} />
    </Stack.Navigator>
  );
});
