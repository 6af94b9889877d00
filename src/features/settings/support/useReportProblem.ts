import { useMutation } from '@tanstack/react-query';
import { Api, type ProblemReport } from '@/api/Api';
import { accepted } from '@/api/accepted';

export function useReportProblem(onSent: () => void) {
  const { mutate, isPending } = useMutation({
    mutationFn: ({ feature, ...report }: ProblemReport) =>
      accepted(Api.postReportProblem({ ...report, feature: feature || null })),
    onSuccess: onSent,
    meta: { isReported: true, fallback: 'somethingWrong' },
  });
  return [mutate, isPending] as const;
}
