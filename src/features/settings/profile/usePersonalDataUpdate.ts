import { useMutation } from '@tanstack/react-query';
import { useDispatch, useSelector } from 'react-redux';
import { Api } from '@/api/Api';
import { accepted } from '@/api/accepted';
import { queryClient } from '@/api/queryClient';
import { getGoalProgressQueryKey } from '@/api/queryKeys';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { UserInfo } from '@/records/user';
import { toProfile } from '@/utils/toProfile';
import { personalDataKey } from './usePersonalData';

/**
 * Sends only what has been changed, because the phone may have older values than the server for everything else. Once
 * the server has answered, the profile gets the values of that answer.
 */
export function usePersonalDataUpdate() {
  const dispatch = useDispatch();
  const group = useSelector(selectors.user.getTrainingPlanGroup);
  const { mutate: updatePersonalData, isPending: isLoading } = useMutation({
    mutationKey: personalDataKey,
    // One request after the other, so that the last change is also the last to arrive.
    scope: { id: 'personal-data' },
    mutationFn: (fields: Partial<UserInfo>) => accepted(Api.postUserPersonalData(fields)),
    onSuccess: ({ data }, { age, weight }) => {
      // Somebody who has given their exact age doesn't need the range from the questionnaire any more.
      const ageRange = age === undefined ? {} : { ageRange: undefined };
      dispatch(actions.user.updateUserProfileData({ ...toProfile(data), ...ageRange }));
      // The server has also added the weight to the log, so that is fetched again.
      if (weight !== undefined) dispatch(actions.user.fetchWeightEntries(false));
      queryClient.invalidateQueries({ queryKey: getGoalProgressQueryKey(group) });
    },
    meta: { isReported: true, fallback: 'unexpected_personal' },
  });
  return { updatePersonalData, isLoading };
}
