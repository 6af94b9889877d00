import { expect, it } from 'vitest';
import { QuizSlice, quizSelectors } from './quizSlice';
import { UserSlice } from './userSlice';

const { setQuestionAnswer, setQuestions } = QuizSlice.actions;

it('returns the same object until something in it changes, so that no screen is drawn again for nothing', () => {
  const user = UserSlice.getInitialState();
  expect(quizSelectors.getFunnelAndQuizVersion({ user, quiz: QuizSlice.getInitialState() })).toEqual({
    funnel: 6,
    version: -1,
  });

  const questions = [{ key: 'goal', category: 'you', question: 'your_goal', type: 'single-choice' }];
  const quiz = QuizSlice.reducer(undefined, setQuestions(questions, 'general', undefined, 12));
  const answered = QuizSlice.reducer(quiz, setQuestionAnswer('goal', 'goal_run'));
  expect(quizSelectors.getOnQuizAnswerData({ quiz })).toEqual({
    currentStep: 0,
    questions,
    wantsMeals: true,
    stages: [],
  });
  expect(quizSelectors.getOnQuizAnswerData({ quiz: answered })).toBe(
    quizSelectors.getOnQuizAnswerData({ quiz }),
  );
  expect(quizSelectors.getAnswer('goal')({ quiz: answered })).toBe('goal_run');
  expect(quizSelectors.getFunnelAndQuizVersion({ user, quiz }).version).toBe(12);
});
