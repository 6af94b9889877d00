import { useCallback } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import type { WorkoutSavingTypes } from '@/constants/workout';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { BottomModal, BottomModalSpecialContentTypes, BottomModalTypes } from '@/overlays/BottomModal';
import { getActivityEffortDetails } from '@/utils/run/getActivityEffortDetails';

/** An effort in words: the given one, else that of the run just finished. And the sheet on which it is chosen. */
export function useRunningEffort(givenEffort?: number) {
  const t = useText('postRun');
  const currentEffort = useSelector(selectors.run.getCurrentRunResultsEffort);
  const effort = givenEffort ?? currentEffort;
  const effortDetails = getActivityEffortDetails(effort);
  const { name } = effortDetails;

  const showEffortSheet = useCallback((savingType: WorkoutSavingTypes) => {
    Keyboard.dismiss();
    BottomModal.open({
      type: BottomModalTypes.PLAIN,
      label: 'postRun:howDidThisFeel',
      specialTopContentType: BottomModalSpecialContentTypes.RUN_SUMMARY_EFFORT,
      specialContentProps: { savingType },
      showCloseIcon: false,
    });
  }, []);

  return {
    effortDetails,
    effortLabel: name ? `${effort} – ${t(name)}` : t('pleaseSelectOneToTen'),
    showEffortSheet,
  };
}
