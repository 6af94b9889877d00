import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { Routes } from '@/navigation/routes';
import { useScreenOptions } from '@/navigation/screenOptions';
import { useDynamicGestures } from '@/navigation/useDynamicGestures';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

/** The screens of a person who isn't signed in. */
export const LeadNavigator = memo(function LeadNavigator() {
  useDynamicGestures();
  return (
    <Stack.Navigator
      initialRouteName={Routes.Landing}
      screenOptions={useScreenOptions('nbackground', { gestureEnabled: false })}
    >
      <Stack.Screen name={Routes.Landing} component={screens.Landing} />
      <Stack.Screen name={Routes.OTP} component={screens.OTP} options={{ gestureEnabled: true }} />
      <Stack.Screen name={Routes.Calculating} component={screens.Calculating} />
      <Stack.Screen name={Routes.Summary} component={screens.Summary} />
    </Stack.Navigator>
  );
});
