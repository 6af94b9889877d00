import { useMutation } from '@tanstack/react-query';
import { Api, type ProblemReport } from '../Api';

export function useReportProblem(onSent: () => void) {
  const { mutate, isPending } = useMutation({
    mutationFn: ({ feature, ...report }: ProblemReport) =>
      Api.postReportProblem({ ...report, feature: feature || null }),
    onSuccess: onSent,
    meta: { isReported: true, fallback: 'somethingWrong' },
  });
  return [mutate, isPending] as const;
}
