import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { useSelector } from 'react-redux';
import { ENV, Environments } from '@/config/config';
import { QuizTypes } from '@/constants/quiz';
import { selectors } from '@/core/selectors';
import { Routes } from '@/navigation/routes';
import { useScreenOptions, verticalScreenOptions } from '@/navigation/screenOptions';
import { useDynamicGestures } from '@/navigation/useDynamicGestures';
import { useStackAnimation } from '@/navigation/useStackAnimation';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

/** What opens over the screens of anybody, signed in or not. */
export const SharedNavigator = memo(function SharedNavigator() {
  const isSignedIn = useSelector(selectors.session.getSessionToken);
  const quizType = useSelector(selectors.quiz.getQuizType);
  const isQuizOfPlan = isSignedIn && quizType !== QuizTypes.MEALS;
  useDynamicGestures();
  useStackAnimation([
    { screen: Routes.DevPanel, animation: 'slide_from_bottom' },
    { screen: Routes.Quiz, animation: isQuizOfPlan ? 'slide_from_right' : 'slide_from_bottom' },
  ]);
  return (
    <Stack.Navigator screenOptions={useScreenOptions('nbackground', { gestureEnabled: false })}>
      <Stack.Group screenOptions={verticalScreenOptions}>
        <Stack.Screen name={Routes.Quiz} component={screens.Quiz} />
        {ENV === Environments.STAGING && (
          <Stack.Screen
            name={Routes.DevPanel}
            component={screens.DevPanel}
            options={{ presentation: 'modal' }}
          />
        )}
      </Stack.Group>
    </Stack.Navigator>
  );
});
