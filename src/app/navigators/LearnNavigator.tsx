import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { Routes } from '@/navigation/routes';
import { useScreenOptions } from '@/navigation/screenOptions';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

export const LearnNavigator = memo(function LearnNavigator() {
  return (
    <Stack.Navigator screenOptions={useScreenOptions('nbackground')}>
      <Stack.Screen name={Routes.ArticleCategory} component={screens.ArticleCategory} />
      <Stack.Screen name={Routes.Article} component={screens.Article} />
    </Stack.Navigator>
  );
});
