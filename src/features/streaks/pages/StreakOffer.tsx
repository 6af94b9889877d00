import { IconRunShoe, type PaginatedPageProps, TextPreset, TextPresetTypes } from '@/components';
import { useText } from '@/locales';
import { PlainPage } from './PlainPage';
import { RoundIcon } from './RoundIcon';

/** Asks for the next goal, in runs. */
export function StreakOffer({ goal }: PaginatedPageProps & { goal: number }) {
  const t = useText('streaks');
  return (
    <PlainPage>
      <RoundIcon icon={IconRunShoe} />
      <TextPreset
        type={TextPresetTypes.SPOTLIGHT_PRIMARY}
        isScreenTitle
        title={t('canYouMakeItToRuns', { count: goal })}
        body={t('begginersWhoCompleteTheirPlan')}
      />
    </PlainPage>
  );
}
