import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { Routes } from '@/navigation/routes';
import { useScreenOptions, verticalScreenOptions } from '@/navigation/screenOptions';
import { useStackAnimation } from '@/navigation/useStackAnimation';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

export const DevicesNavigator = memo(function DevicesNavigator() {
  useStackAnimation([{ screen: Routes.AppleWatch, animation: 'slide_from_bottom' }]);
  return (
    <Stack.Navigator initialRouteName={Routes.MyDevices} screenOptions={useScreenOptions('nbackground')}>
      <Stack.Screen name={Routes.MyDevices} component={screens.MyDevices} />
      <Stack.Group screenOptions={verticalScreenOptions}>
        <Stack.Screen name={Routes.AppleWatch} component={screens.AppleWatch} />
      </Stack.Group>
    </Stack.Navigator>
  );
});
