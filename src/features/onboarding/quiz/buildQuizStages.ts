import type { QuizQuestion, QuizStage } from '@/records/quiz';

/** Each category becomes a stage. Its questions stand together. */
export function buildQuizStages(questions: readonly QuizQuestion[]): QuizStage[] {
  const counts = new Map<string, number>();
  for (const { category } of questions) counts.set(category, (counts.get(category) ?? 0) + 1);
  let end = 0;
  return Array.from(counts, ([name, count]) => {
    const start = end;
    end += count;
    return { name, start, end };
  });
}
