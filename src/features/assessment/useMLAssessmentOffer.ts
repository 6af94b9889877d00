import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useFeatureToggle } from '@/analytics/useFeatureToggle';
import { GrowthbookFeatureKeys } from '@/constants/features';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { selectors } from '@/core/selectors';
import { tilt } from '@/platform/tilt';

/**
 * Whether the first run can be done in front of the camera. Undefined while the phone hasn't said whether it can tell
 * its tilt.
 */
export function useMLAssessmentOffer(): boolean | undefined {
  const hasFeature = Boolean(useFeatureToggle(GrowthbookFeatureKeys.ML_ASSESSMENT));
  const isFirstRunCompleted = useSelector(selectors.user.isFirstRunCompleted);
  const isLeft = useSelector(selectors.firstRun.isMLAssessmentLeft);
  const camera = useSelector(selectors.permissions.getStatus(PermissionIds.CAMERA));
  const isDue = hasFeature && !isFirstRunCompleted && !isLeft && camera !== PermissionStatus.UNAVAILABLE;

  const [hasTilt, setHasTilt] = useState<boolean>();
  useEffect(() => {
    if (isDue) tilt.isAvailable().then(setHasTilt, () => setHasTilt(false));
  }, [isDue]);
  return isDue && hasTilt;
}
