import { type Mutation, useMutationState } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { selectors } from '@/core/selectors';
import type { UserInfo } from '@/records/user';

export const personalDataKey = ['personal-data'];

type PersonalData = ReturnType<typeof selectors.user.getEditableUserPersonalData>;

/** As the person has changed it last, whether the server has answered yet or not. What it refuses is gone again. */
export function usePersonalData(): PersonalData {
  const answered = useSelector(selectors.user.getEditableUserPersonalData);
  const underWay = useMutationState({
    filters: { mutationKey: personalDataKey, status: 'pending' },
    select: ({ state }: Mutation<unknown, Error, Partial<UserInfo>>) => state.variables,
  });
  return Object.assign({ ...answered }, ...underWay);
}
