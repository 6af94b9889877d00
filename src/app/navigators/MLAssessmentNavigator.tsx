import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { Routes } from '@/navigation/routes';
import { useScreenOptions } from '@/navigation/screenOptions';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

export const MLAssessmentNavigator = memo(function MLAssessmentNavigator() {
  return (
    <Stack.Navigator screenOptions={useScreenOptions('nbackground')}>
      <Stack.Screen name={Routes.MLAssessment} component={screens.MLAssessment} />
      <Stack.Screen name={Routes.GyroscopeSetup} component={screens.GyroscopeSetup} />
      <Stack.Screen name={Routes.PoseWorkout} component={screens.PoseWorkout} />
      <Stack.Group screenOptions={{ gestureEnabled: false }}>
        <Stack.Screen name={Routes.MLAssessmentCalculating} component={screens.MLAssessmentCalculating} />
        <Stack.Screen name={Routes.BodyAnalysisSummary} component={screens.BodyAnalysisSummary} />
      </Stack.Group>
    </Stack.Navigator>
  );
});
