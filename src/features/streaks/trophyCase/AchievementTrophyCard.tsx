import { memo } from 'react';
import { useSelector } from 'react-redux';
import { ImageListItem } from '@/components';
import { lokalisedDateFormats } from '@/constants/user';
import { selectors } from '@/core/selectors';
import { BottomModal, BottomModalSpecialContentTypes, BottomModalTypes } from '@/overlays/BottomModal';
import type { AchievementItem } from '@/records/streaks';
import { formatWithLocale } from '@/utils/dateTexts';
import { BaseTrophy, BaseTrophySizes } from '../trophies/BaseTrophy';
import { getAchievementTexts } from './getAchievementTexts';

/** A row that opens its trophy. */
export const AchievementTrophyCard = memo(function AchievementTrophyCard({
  achievement,
}: {
  achievement: AchievementItem;
}) {
  const locale = useSelector(selectors.user.getLocale);
  const { key, date, metadata } = achievement;
  const goal = metadata?.streak_goal;
  const { title, sheetTitle, body } = getAchievementTexts(achievement);
  const subtitle = formatWithLocale(date, lokalisedDateFormats[locale].dateAndTime, true);

  const openTrophy = () =>
    BottomModal.open({
      type: BottomModalTypes.PLAIN,
      label: sheetTitle,
      specialTopContentType: BottomModalSpecialContentTypes.STREAK_TROPHY,
      specialContentProps: { type: key, goal, title: sheetTitle, body, subtitle },
    });

  return (
    <ImageListItem
      customImage={<BaseTrophy type={key} goal={goal} size={BaseTrophySizes.SMALL} />}
      title={title}
      subtitle={subtitle}
      onPress={openTrophy}
      testID={`button_openTrophy_${goal ?? key}`}
    />
  );
});
