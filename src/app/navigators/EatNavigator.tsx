import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { Routes } from '@/navigation/routes';
import { useScreenOptions, verticalScreenOptions } from '@/navigation/screenOptions';
import { useStackAnimation } from '@/navigation/useStackAnimation';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

export const EatNavigator = memo(function EatNavigator() {
  useStackAnimation([{ screen: Routes.ChangeMeal, animation: 'slide_from_bottom' }]);
  return (
    <Stack.Navigator screenOptions={useScreenOptions('nbackground')}>
      <Stack.Screen name={Routes.Meal} component={screens.Meal} />
      <Stack.Group screenOptions={verticalScreenOptions}>
        <Stack.Screen name={Routes.ChangeMeal} component={screens.ChangeMeal} />
      </Stack.Group>
    </Stack.Navigator>
  );
});
