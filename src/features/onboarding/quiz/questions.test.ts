import { describe, expect, it } from 'vitest';
import { WORKOUT_EDIT_QUIZ } from '@/constants/quiz';
import type { QuizQuestion } from '@/records/quiz';
import { generalQuestions } from '../../../../server/onboarding/questions';
import { buildQuizStages } from './buildQuizStages';
import { countQuestions } from './countQuestions';
import { processQuizData } from './processQuizData';
import { quizIsInputValid } from './quizIsInputValid';
import { answeredToSelected, findUsualOption, selectedToAnswers, toggleOption } from './quizSelection';

const ask = (key: string, type: string, ...options: string[]): QuizQuestion => ({
  key,
  type,
  category: 'any',
  question: key,
  options_text: options.map((option) => ({ key: option, text: `text_of_${option}` })),
});
const texts = (question?: QuizQuestion) => question?.options_text?.map(({ text }) => text);

describe('questions from the server', () => {
  it('are prepared for the screen, without a change to the originals', () => {
    const served = [
      ask('had_exercise', 'yes-no', 'whatever'),
      ask('no_fruits', 'multiple-or-all', 'pears', 'none', 'i_eat_them_all'),
      ask('problems', 'multiple-or-none', 'back_pain', 'none_of_above'),
      ask('diet', 'multiple-choice', 'vegan_diet', 'none'),
      ask('goal', 'single-choice', 'none', 'goal_run'),
    ];
    const copy = structuredClone(served);
    const [exercise, fruits, problems, diet, goal] = processQuizData(served);
    expect(exercise).toMatchObject({ type: 'single-choice', options_text: [{ key: 'yes' }, { key: 'no' }] });
    expect(fruits).toMatchObject({ type: 'multiple-or-none' });
    expect(texts(fruits)).toEqual(['i_eat_them_all', 'none', 'text_of_pears']);
    expect(problems).toMatchObject({ type: 'multiple-choice', selectionLabel: 'selectAllThatApply' });
    expect(texts(problems)).toEqual(['text_of_back_pain', 'text_of_none_of_above']);
    expect(diet).toMatchObject({ type: 'graphic-single-choice', options_text: [{}, { key: 'none' }] });
    expect(texts(diet)).toEqual(['text_of_vegan_diet', 'nonRestricted']);
    expect(texts(goal)).toEqual(['text_of_none', 'text_of_goal_run']);
    expect(served).toEqual(copy);
  });

  it('can be prepared twice, with the same result', () => {
    const [once, again] = [1, 2].map(() => processQuizData(WORKOUT_EDIT_QUIZ.data.questions));
    expect(again).toEqual(once);
  });

  it('are counted without the welcome page and, until they are reached, without those about food', () => {
    const stages = buildQuizStages(generalQuestions);
    expect(stages.map(({ start, end }) => [start, end])).toEqual([
      [0, 10],
      [10, 16],
      [16, 20],
    ]);
    const count = (currentStep: number, wantsMeals: boolean, isGeneral = true) => {
      const { n, m } = countQuestions({ currentStep, stages, isGeneral, wantsMeals });
      return `${n} of ${m}`;
    };
    expect([0, 1, 9, 16, 19].map((step) => count(step, false))).toEqual([
      '0 of 13',
      '1 of 13',
      '9 of 13',
      '10 of 13',
      '13 of 13',
    ]);
    expect([9, 10, 19].map((step) => count(step, true))).toEqual(['9 of 13', '10 of 19', '19 of 19']);
    expect(count(0, false, false)).toBe('1 of 20');
  });
});

it.each([
  ['age', 'metric', ['14', 120], ['13.9', 121, '', undefined, 'ten']],
  ['height', 'metric', [120, '300'], [119, 301, { feet: 5, inches: 9 }]],
  [
    'height',
    'imperial',
    [
      { feet: 3, inches: 0 },
      { feet: '8', inches: '12' },
    ],
    [
      { feet: 2, inches: 11 },
      { feet: 9, inches: 0 },
      { feet: 5, inches: '' },
      { feet: 5, inches: 13 },
      {},
      170,
    ],
  ],
  ['weight', 'metric', [40, 300], [39, 301]],
  ['desired_weight', 'imperial', [88, 700], [87.9, 701]],
  ['shoe_size', 'metric', [], [42]],
] as const)('the possible figures of %s in %s units', (question, unitSystem, possible, impossible) => {
  for (const value of possible) expect(quizIsInputValid(question, value, unitSystem)).toBe(true);
  for (const value of impossible) expect(quizIsInputValid(question, value, unitSystem)).toBe(false);
});

it('Monday, which is 0, counts as a chosen day', () => {
  const days = WORKOUT_EDIT_QUIZ.data.questions[0]?.options_text;
  const selected = answeredToSelected([0, 6], days);
  expect(selected).toEqual([true, false, false, false, false, false, true]);
  expect(selectedToAnswers(selected, days)).toEqual([0, 6]);
  expect(answeredToSelected(undefined, days)).toEqual(Array(7).fill(false));
});

it.each([
  ['problems', ['none'], 'back_pain', ['back_pain']],
  ['problems', ['back_pain', 'heart_issues'], 'none', ['none']],
  ['problems', ['back_pain'], 'heart_issues', ['back_pain', 'heart_issues']],
  ['problems', ['none'], 'none', []],
  ['preferred_time', ['none'], 'back_pain', ['none', 'back_pain']],
])('%s: after %o, a press on %s leaves %o', (question, chosen, pressed, expected) => {
  const { options_text: options = [] } = ask(question, 'any', 'none', 'back_pain', 'heart_issues');
  const option = options.find(({ key }) => key === pressed) ?? { key: '', text: '' };
  const selected = toggleOption(question, options, answeredToSelected(chosen, options), option);
  expect(selectedToAnswers(selected, options)).toEqual(expected);
});

it.each([
  ['problems', ['back_pain', 'none_of_above'], 'none_of_above'],
  ['problems', ['back_pain', 'heart_issues'], undefined],
  ['preferred_time', ['none', 'morning'], undefined],
])('the question about %s with the options %o opens with %s chosen', (question, keys, expected) => {
  expect(findUsualOption(question, ask(question, 'any', ...keys).options_text ?? [])?.key).toBe(expected);
});
