import { Icon, IconSettings, PressableVibration } from '@/components';
import { useText } from '@/locales';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { theme } from '@/theme/theme';

/** The gear in the header of the Me tab. */
export function SettingsButton() {
  const t = useText('settings');
  return (
    <PressableVibration
      testID="button_settings"
      aria-label={t('settings')}
      hitSlop={theme.hitSlop}
      onPress={openSettings}
    >
      <Icon icon={IconSettings} color="grey100" />
    </PressableVibration>
  );
}

const openSettings = () => navigate(Routes.SettingsNavigator);
