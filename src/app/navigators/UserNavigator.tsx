import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { Routes } from '@/navigation/routes';
import { useScreenOptions } from '@/navigation/screenOptions';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

export const UserNavigator = memo(function UserNavigator() {
  return (
    <Stack.Navigator initialRouteName={Routes.MyDetails} screenOptions={useScreenOptions('nbackground')}>
      <Stack.Screen name={Routes.MyDetails} component={screens.MyDetails} />
      <Stack.Screen name={Routes.ChangeName} component={screens.ChangeName} />
      <Stack.Screen
        name={Routes.DeleteAccount}
        component={screens.DeleteAccount}
        options={{ gestureEnabled: false }}
      />
    </Stack.Navigator>
  );
});
