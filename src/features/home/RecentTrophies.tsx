import { CellWrapper, MenuListItem, SectionHeader } from '@/components';
import { AchievementTrophyCard } from '@/features/streaks/trophyCase/AchievementTrophyCard';
import { nameTrophy } from '@/features/streaks/trophyCase/nameTrophy';
import { useGetAchievements } from '@/features/streaks/trophyCase/useGetAchievements';
import { useText } from '@/locales';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';

/** The latest three trophies. "Show more" leads to all of them. */
export function RecentTrophies() {
  const t = useText('account');
  const [achievements] = useGetAchievements();
  if (!achievements?.length) return null;
  return (
    <>
      <SectionHeader title={t('recentTrophies')} />
      <CellWrapper
        data={achievements.slice(0, 3)}
        renderCell={(achievement) => <AchievementTrophyCard achievement={achievement} />}
        keyExtractor={nameTrophy}
        childrenWithDividor
      >
        <MenuListItem
          title={t('showMore')}
          onPress={() => navigate(Routes.AchievementTrophies, { achievements })}
          testID="button_GoToTrophies"
        />
      </CellWrapper>
    </>
  );
}
