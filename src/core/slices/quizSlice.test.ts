import { expect, it } from 'vitest';
import { QuizSlice, quizSelectors } from './quizSlice';
import { UserSlice } from './userSlice';

const { correctEmail, setQuestionAnswer, setQuestions, setWantsMeals } = QuizSlice.actions;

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

it.each([
  ['after the last answer', ['a', 'b'], true, 2],
  ['after an answer that could be left out', ['b'], true, 2],
  ['after the questions about food, for somebody who wants no meals', ['a', 'b'], false, 3],
  ['at the last question', ['d'], true, 3],
])('whoever goes back to correct their address goes on %s', (_, answered, wantsMeals, step) => {
  const questions = ['you', 'you', 'meal_plan', 'you'].map((category, index) => {
    const key = 'abcd'.charAt(index);
    return { key, category, question: key, type: 'single-choice' };
  });
  const done = answered.map((key) => setQuestionAnswer(key, 'yes'));
  const actions = [
    setQuestions(questions, 'general'),
    setWantsMeals(wantsMeals),
    ...done,
    correctEmail('a@b.org'),
  ];
  expect(actions.reduce(QuizSlice.reducer, QuizSlice.getInitialState())).toMatchObject({
    email: 'a@b.org',
    currentStep: step,
  });
});
