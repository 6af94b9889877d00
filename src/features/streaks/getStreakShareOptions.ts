import type { IconSet } from '@/components';
import { t } from '@/locales';

export interface ShareOption {
  title: string;
  icon: IconSet;
  id: string;
}

/** Where a trophy can be shown to others. */
export const getStreakShareOptions = (): ShareOption[] => [
  { title: t('streaks:appPost', { app: 'Facebook' }), icon: 'IconShareFB', id: 'fb' },
  { title: t('streaks:appPost', { app: 'Instagram' }), icon: 'IconShareIG', id: 'ig' },
  { title: 'X (Twitter)', icon: 'IconShareTwitter', id: 'tw' },
  { title: t('streaks:more'), icon: 'IconHorizontalDots', id: 'more' },
];
