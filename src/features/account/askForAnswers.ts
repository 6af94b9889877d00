import { put, type SagaGenerator } from 'typed-redux-saga';
import { QuizTypes } from '@/constants/quiz';
import { actions } from '@/core/actions';

/** A client who has not answered the questionnaire sees it in place of the home screen. */
export function* askForAnswers(): SagaGenerator<void> {
  yield* put(actions.user.setNeedsQuiz(true));
  yield* put(actions.quiz.openQuiz(QuizTypes.GENERAL));
}
