import { StyleSheet } from 'react-native';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { PressableVibration, RemoteImage, Text } from '@/components';
import { useText } from '@/locales';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { KnowledgeCategory } from '@/records/knowledge';
import { width } from '@/theme/screen';

/** Leads to the articles on one topic. */
export function ArticleCategoryCard({ category }: { category: KnowledgeCategory }) {
  const t = useText('knowledge');
  const { id, name, slug, photo } = category;
  const title = t.dynamic(name);
  const open = () => {
    navigate(Routes.LearnNavigator, { screen: Routes.ArticleCategory, params: { categoryId: id } });
    Analytics.maybeLogCustomEvent(AnalyticsEvents.CATEGORY_OPEN, { categoryName: slug });
  };
  return (
    <PressableVibration
      aria-label={title}
      testID="button_ArticleCategoryCard"
      onPress={open}
      style={styles.card}
    >
      <RemoteImage source={photo} style={styles.photo} />
      <Text type="text_M_Em">{title}</Text>
    </PressableVibration>
  );
}

const size = width * 0.435;

const styles = StyleSheet.create({
  card: { width: size, gap: 8 },
  photo: { width: size, height: size, borderRadius: 12 },
});
