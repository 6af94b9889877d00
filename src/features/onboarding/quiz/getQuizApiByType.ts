import { Api } from '@/api/Api';
import { QuizTypes, WORKOUT_EDIT_QUIZ } from '@/constants/quiz';
import type { ApiResponseBody } from '@/records/api';
import type { QuizQuestion } from '@/records/quiz';

type FetchQuiz = () => Promise<{ data: ApiResponseBody & { questions: QuizQuestion[] } }>;

const fetchers: Readonly<Record<QuizTypes, FetchQuiz>> = {
  [QuizTypes.GENERAL]: () => Api.getQuiz(),
  [QuizTypes.MEALS]: Api.getMealQuiz,
  [QuizTypes.WORKOUT_DAYS]: async () => WORKOUT_EDIT_QUIZ,
};

/** What fetches the questions, or nothing for a questionnaire that this version doesn't know. */
export const getQuizApiByType = (type: QuizTypes): FetchQuiz | undefined => fetchers[type];
