import { expect, it } from 'vitest';
import { QuizSlice, quizSelectors } from './quizSlice';

const { setQuestionAnswer, setQuestions } = QuizSlice.actions;

it('returns the same object until something in it changes, so that no screen is drawn again for nothing', () => {
  const questions = [{ key: 'goal', category: 'you', question: 'your_goal', type: 'single-choice' }];
  const quiz = QuizSlice.reducer(undefined, setQuestions(questions, 'general'));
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
});
