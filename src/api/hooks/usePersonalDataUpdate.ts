import { useMutation } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import type { UserInfo } from '@/records/user';
import { toProfile } from '@/utils/toProfile';
import { Api } from '../Api';
import { accepted } from '../accepted';
import { queryClient } from '../queryClient';
import { getGoalProgressQueryKey } from '../queryKeys';

/** The profile changes once the server has answered, to what it has answered. */
export function usePersonalDataUpdate() {
  const group = useSelector(selectors.user.getTrainingPlanGroup);
  const { mutate: updatePersonalData, isPending: isLoading } = useMutation({
    mutationFn: (fields: Partial<UserInfo>) => accepted(Api.postUserPersonalData(fields)),
    onSuccess: ({ data }, { weight }) => {
      dispatch(actions.user.updateUserProfileData(toProfile(data)));
      // The server has added it to the log.
      if (weight !== undefined) dispatch(actions.user.fetchWeightEntries(false));
      queryClient.invalidateQueries({ queryKey: getGoalProgressQueryKey(group) });
    },
    meta: { isReported: true, fallback: 'unexpected_personal' },
  });
  return { updatePersonalData, isLoading };
}
