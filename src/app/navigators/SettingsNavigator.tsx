import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { Routes } from '@/navigation/routes';
import { useScreenOptions } from '@/navigation/screenOptions';
import { useDynamicGestures } from '@/navigation/useDynamicGestures';
import { DevicesNavigator } from './DevicesNavigator';
import { screens } from './screens';
import { UserNavigator } from './UserNavigator';

const Stack = createNativeStackNavigator();

export const SettingsNavigator = memo(function SettingsNavigator() {
  useDynamicGestures();
  return (
    <Stack.Navigator initialRouteName={Routes.Settings} screenOptions={useScreenOptions('nbackground')}>
      <Stack.Screen name={Routes.Settings} component={screens.SettingsHome} />
      <Stack.Screen name={Routes.Language} component={screens.Language} />
      <Stack.Screen name={Routes.Units} component={screens.Units} />
      <Stack.Screen name={Routes.Notifications} component={screens.Notifications} />
      <Stack.Screen name={Routes.Permissions} component={screens.Permissions} />
      <Stack.Screen name={Routes.ContactSupport} component={screens.ContactSupport} />
      <Stack.Screen name={Routes.LiveChat} component={screens.LiveChat} />
      <Stack.Screen name={Routes.UserNavigator} component={UserNavigator} />
      <Stack.Screen name={Routes.DevicesNavigator} component={DevicesNavigator} />
    </Stack.Navigator>
  );
});
