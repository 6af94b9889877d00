import { useDispatch, useSelector } from 'react-redux';
import { IconBatteryLow, MarkupText } from '@/components';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { Toast } from '@/overlays/Toast';
import { battery } from '@/platform/battery';

/** Says what of the phone keeps workouts from being measured. */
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

/** Whoever has been to the settings and left them as they were may wave it off, for good. */
function BatteryOptimisation() {
  const t = useText('restrictions');
  const dispatch = useDispatch();
  const hasSeenSettings = useSelector(selectors.ui.getIntroduced(IntroducedKeys.BATTERY_OPTIMIZATION));
  const introduce = (key: IntroducedKeys) => dispatch(actions.ui.setIntroduced(key, true));
  const openSettings = () => {
    // Some phones have no such page: then nothing else can be done, either.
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
