import { useMutation } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { Api } from '@/api/Api';
import { accepted } from '@/api/accepted';
import { queryClient } from '@/api/queryClient';
import { getGoalProgressQueryKey } from '@/api/queryKeys';
import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import type { UserInfo } from '@/records/user';
import { toProfile } from '@/utils/toProfile';
import { personalDataKey } from './usePersonalData';

/**
 * Sends only what has been changed: the phone may hold older figures than the server for all the rest. The profile
 * changes once the server has answered, to what it has answered.
 */
export function usePersonalDataUpdate() {
  const group = useSelector(selectors.user.getTrainingPlanGroup);
  const { mutate: updatePersonalData, isPending: isLoading } = useMutation({
    mutationKey: personalDataKey,
    // One after the other, so that the last change of a figure is also the last to arrive.
    scope: { id: 'personal-data' },
    mutationFn: (fields: Partial<UserInfo>) => accepted(Api.postUserPersonalData(fields)),
    onSuccess: ({ data }, { age, weight }) => {
      // Who names their age needs no range any more.
      const ageRange = age === undefined ? {} : { ageRange: undefined };
      dispatch(actions.user.updateUserProfileData({ ...toProfile(data), ...ageRange }));
      // The server has added it to the log.
      if (weight !== undefined) dispatch(actions.user.fetchWeightEntries(false));
      queryClient.invalidateQueries({ queryKey: getGoalProgressQueryKey(group) });
    },
    meta: { isReported: true, fallback: 'unexpected_personal' },
  });
  return { updatePersonalData, isLoading };
}
