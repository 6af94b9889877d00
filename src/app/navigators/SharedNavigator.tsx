import { useSelector } from 'react-redux';
import { QuizTypes } from '@/constants/quiz';
import { selectors } from '@/core/selectors';
import { Routes } from '@/navigation/routes';
import { LockableStackNavigator } from './StackNavigator';

const quizFromTheSide = [{ screen: Routes.Quiz, animation: 'slide_from_right' }] as const;

/** The screens that everybody can open, signed in or not. */
export function SharedNavigator() {
  const isSignedIn = useSelector(selectors.session.getSessionToken);
  const quizType = useSelector(selectors.quiz.getQuizType);
  const isQuizOfPlan = isSignedIn && quizType !== QuizTypes.MEALS;
  return <LockableStackNavigator stack="Shared" entrances={isQuizOfPlan ? quizFromTheSide : undefined} />;
}
