import { useDispatch, useSelector } from 'react-redux';
import { IconBatteryLow, MarkupText } from '@/components';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { Toast } from '@/overlays/Toast';
import { battery } from '@/platform/battery';

/** Names the settings of the phone that may keep workouts from being measured. */
export function WorkoutRestrictionsBanner() {
  const t = useText('restrictions');
  const isRestricted = useSelector(selectors.workouts.isWorkoutRestricted);
  const { isLowPowerMode, isBatteryOptimised } = useSelector(selectors.workouts.getRestrictions);
  const isDismissed = useSelector(selectors.ui.getIntroduced(IntroducedKeys.BATTERY_DISMISSED));
  if (!isRestricted) return null;
  return (
    <>
      {isLowPowerMode && (
        <Toast icon={IconBatteryLow} title={t('lowPowerMode')} body={t('turnOffLowPower')} />
      )}
      {isBatteryOptimised && !isDismissed && <BatteryOptimisation />}
    </>
  );
}

/** Can be closed for good, but only by people who have been to the settings. */
function BatteryOptimisation() {
  const t = useText('restrictions');
  const dispatch = useDispatch();
  const hasSeenSettings = useSelector(selectors.ui.getIntroduced(IntroducedKeys.BATTERY_OPTIMIZATION));
  const introduce = (key: IntroducedKeys) => dispatch(actions.ui.setIntroduced(key, true));
  const openSettings = () => {
    // Some phones have no such page. Their owners may close the banner, too, as they can't do anything about it.
    const remember = () => void introduce(IntroducedKeys.BATTERY_OPTIMIZATION);
    battery.openSettings().then(remember, remember);
  };
  return (
    <Toast
      icon={IconBatteryLow}
      title={t('batteryOptimisation')}
      body={
        <MarkupText
          type="label_M"
          textKey="restrictions:turnOffBatteryOptimisation"
          elements={{ a: { underlined: true, onPress: openSettings } }}
        />
      }
      isDismissable={Boolean(hasSeenSettings)}
      onDismiss={() => introduce(IntroducedKeys.BATTERY_DISMISSED)}
    />
  );
}
