import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { QuizTypes } from '@/constants/quiz';
import { createSelector } from '@/core/createSelector';
import { carries, type PersistConfig, unchanged } from '@/core/sliceTools';
import type { QuizAnswer, QuizAnswers, QuizQuestion, QuizStage } from '@/records/quiz';

/**
 * How the person came to the question on the screen. `resumed`: the app was closed in the middle of the questions.
 * There is no earlier page then, so Back leads to the landing screen, where a mistyped address can be corrected.
 * `left`: they have gone back to the landing screen, and the next start leaves them there.
 */
type Course = 'underWay' | 'resumed' | 'left';

export interface QuizState {
  /** Undefined while no questionnaire is open. */
  type?: QuizTypes;
  currentStep: number;
  questions: QuizQuestion[];
  stages: QuizStage[];
  answers: QuizAnswers;
  /** Whether the answer on screen lets the person go on. */
  currentValid: boolean;
  /** Only the general questionnaire has a version. For the others it is -1. Nothing depends on it. */
  quizVersion: number;
  wantsMeals: boolean;
  /** The address of the person who answers. The account that is made from the answers gets it. */
  email?: string | null;
  course: Course;
  /** The code of the account that the server has made from these answers. While it is there, they aren't sent again. */
  leadCode?: string;
}

const initialState: QuizState = {
  currentStep: 0,
  questions: [],
  stages: [],
  answers: {},
  currentValid: false,
  quizVersion: -1,
  wantsMeals: true,
  course: 'underWay',
};

export const QuizSlice = createSlice({
  name: 'quiz',
  initialState,
  reducers: {
    setQuestions: {
      prepare: (questions: QuizQuestion[], type: QuizTypes, stages: QuizStage[] = [], quizVersion = -1) => ({
        payload: { questions, type, stages, quizVersion },
      }),
      reducer: (
        state,
        {
          payload,
        }: PayloadAction<Required<Pick<QuizState, 'questions' | 'type' | 'stages' | 'quizVersion'>>>,
      ) => ({ ...state, ...payload }),
    },
    setCurrentStep(state, { payload }: PayloadAction<number>) {
      state.currentStep = payload;
      state.course = 'underWay';
    },
    setAnswers(state, { payload }: PayloadAction<QuizAnswers>) {
      state.answers = payload;
      state.leadCode = undefined;
    },
    setQuestionAnswer: {
      prepare: (
        question: string,
        answer: QuizAnswer | undefined,
        canBeEmpty?: boolean,
        dontValidate?: boolean,
      ) => ({ payload: { question, answer, canBeEmpty, dontValidate } }),
      reducer(state, { payload }: PayloadAction<{ question: string; answer: QuizAnswer | undefined }>) {
        const { question, answer } = payload;
        if (state.answers[question] !== answer) state.leadCode = undefined;
        state.answers[question] = answer;
      },
    },
    setCurrentValid(state, { payload }: PayloadAction<boolean>) {
      state.currentValid = payload;
    },
    setWantsMeals(state, { payload }: PayloadAction<boolean>) {
      state.wantsMeals = payload;
    },
    setEmail(state, { payload }: PayloadAction<QuizState['email']>) {
      state.email = payload;
    },
    setCourse(state, { payload }: PayloadAction<Course>) {
      state.course = payload;
    },
    setLeadCode(state, { payload }: PayloadAction<string | undefined>) {
      state.leadCode = payload;
    },
    clearQuizState: () => initialState,

    openQuiz: {
      prepare: (quizType: QuizTypes, fastAuth = false) => ({ payload: { quizType, fastAuth } }),
      reducer: unchanged,
    },
    finishFastAuthQuiz: unchanged,
    goToNext: { prepare: (skipMeals = true) => ({ payload: skipMeals }), reducer: unchanged },
    goToPrevious: { prepare: (skipMeals = true) => ({ payload: skipMeals }), reducer: unchanged },
    postQuizAnswers: unchanged,
    fetchSuverySummary: carries<boolean | undefined>(),
  },
});

export const quizConfig: PersistConfig<QuizState> = { key: 'quiz', blacklist: ['currentValid'] };

interface WithQuiz {
  quiz: QuizState;
}

const getQuestions = ({ quiz }: WithQuiz) => quiz.questions;
const getQuizStages = ({ quiz }: WithQuiz) => quiz.stages;
const getCurrentStep = ({ quiz }: WithQuiz) => quiz.currentStep;
const getWantsMeals = ({ quiz }: WithQuiz) => quiz.wantsMeals;

export const quizSelectors = {
  getQuestions,
  getQuizStages,
  getAnswers: ({ quiz }: WithQuiz) => quiz.answers,
  getAnswer:
    (question: string) =>
    ({ quiz }: WithQuiz) =>
      quiz.answers[question],
  getCurrentStep,
  getIsCurrentValid: ({ quiz }: WithQuiz) => quiz.currentValid,
  getQuizType: ({ quiz }: WithQuiz) => quiz.type,
  getWantsMeals,
  getEmail: ({ quiz }: WithQuiz) => quiz.email,
  /** The address of the person whose answers are here. Who has only opened the questionnaire has none. */
  getAnswering: ({ quiz }: WithQuiz) => (Object.keys(quiz.answers).length > 0 ? quiz.email : undefined),
  getCourse: ({ quiz }: WithQuiz) => quiz.course,
  getLeadCode: ({ quiz }: WithQuiz) => quiz.leadCode,
  getOnQuizAnswerData: createSelector(
    [getCurrentStep, getQuestions, getWantsMeals, getQuizStages],
    (currentStep, questions, wantsMeals, stages) => ({ currentStep, questions, wantsMeals, stages }),
  ),
};
