import { IconRunShoe, type PaginatedPageProps, TextPreset, TextPresetTypes } from '@/components';
import { useAttention } from '@/hooks/useAttention';
import { useText } from '@/locales';
import { PlainPage } from './PlainPage';
import { RoundIcon } from './RoundIcon';

/** Asks for the next goal, in runs. */
export function StreakOffer({ goal, focused = false }: PaginatedPageProps & { goal: number }) {
  const t = useText('streaks');
  return (
    <PlainPage>
      <RoundIcon icon={IconRunShoe} />
      <TextPreset
        type={TextPresetTypes.SPOTLIGHT_PRIMARY}
        isScreenTitle
        titleRef={useAttention(focused)}
        title={t('canYouMakeItToRuns', { count: goal })}
        body={t('begginersWhoCompleteTheirPlan')}
      />
    </PlainPage>
  );
}
