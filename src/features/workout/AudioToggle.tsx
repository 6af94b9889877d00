import { useDispatch, useSelector } from 'react-redux';
import { IconButton, IconButtonSizes, IconButtonTypes, IconMediaOff, IconMediaOn } from '@/components';
import { spaceKey } from '@/components/controls/spaceKey';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';

/** Switches the coach's voice, for this workout and all others. */
export function AudioToggle() {
  const t = useText('workoutsView');
  const dispatch = useDispatch();
  const isOn = useSelector(selectors.user.isAudioUserEnabled);
  return (
    <IconButton
      label={t('audioGuide')}
      role="switch"
      aria-checked={isOn}
      icon={isOn ? IconMediaOn : IconMediaOff}
      type={IconButtonTypes.TERTIARY}
      size={IconButtonSizes.X48}
      onPress={() => dispatch(actions.user.updateUserSettings({ audioGuidesEnabled: !isOn }))}
      testID={isOn ? 'button_toggleAudio_on' : 'button_toggleAudio_off'}
      {...spaceKey}
    />
  );
}
