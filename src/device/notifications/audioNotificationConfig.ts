import { t } from '@/locales';

/** What Android shows for as long as the app plays sound behind a locked screen. */
export const audioNotificationConfig = {
  name: t('notifications:channel_audio_foreground'),
  description: t('notifications:channel_audio_foreground_description'),
  title: t('notifications:channel_audio_foreground'),
  text: t('notifications:audio_is_running'),
};
