import type { ListRenderItemInfo } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { CellList, MissingCard, RegularHeader } from '@/components';
import { useText } from '@/locales';
import type { Routes } from '@/navigation/routes';
import { useParams } from '@/navigation/useParams';
import type { AchievementItem } from '@/records/streaks';
import { theme } from '@/theme/theme';
import { AchievementTrophyCard } from './AchievementTrophyCard';
import { nameTrophy } from './nameTrophy';
import { useGetAchievements } from './useGetAchievements';

/** All that somebody has won. */
export function AchievementTrophiesView() {
  const { achievements: given } = useParams<typeof Routes.AchievementTrophies>();
  const [fetched, isLoading, refetch] = useGetAchievements(!given);
  const achievements = given ?? fetched;
  const t = useText('streaks');
  const scrollValue = useSharedValue(0);
  return (
    <View style={styles.screen}>
      <RegularHeader title={t('trophyCase')} isLoading={isLoading} scrollValue={scrollValue} />
      {achievements ? (
        <CellList
          data={achievements}
          renderItem={renderTrophy}
          keyExtractor={nameTrophy}
          scrollValue={scrollValue}
          isPadded
          contentContainerStyle={styles.list}
        />
      ) : (
        <MissingCard text="unexpected_trophies" isLoading={isLoading} onRetry={refetch} />
      )}
    </View>
  );
}

const renderTrophy = ({ item }: ListRenderItemInfo<AchievementItem>) => (
  <AchievementTrophyCard achievement={item} />
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  list: { paddingTop: 16, paddingBottom: theme.footerSmall },
});
