import { type Mutation, useMutationState } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { selectors } from '@/core/selectors';
import type { UserInfo } from '@/records/user';

export const personalDataKey = ['personal-data'];

type PersonalData = ReturnType<typeof selectors.user.getEditableUserPersonalData>;

/**
 * The person's details with their latest changes, even if the server hasn't answered yet. If it refuses a change, the
 * old value is back.
 */
export function usePersonalData(): PersonalData {
  const answered = useSelector(selectors.user.getEditableUserPersonalData);
  const underWay = useMutationState({
    filters: { mutationKey: personalDataKey, status: 'pending' },
    select: ({ state }: Mutation<unknown, Error, Partial<UserInfo>>) => state.variables,
  });
  return Object.assign({ ...answered }, ...underWay);
}
