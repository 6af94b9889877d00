import { StyleSheet } from 'react-native';
import { Icon, IconCheckmark, PressableVibration, Text } from '@/components';
import { joinLabels } from '@/components/listItems/joinLabels';
import { ArticleSources } from '@/constants/knowledge';
import { useText } from '@/locales';
import type { ArticlePreview } from '@/records/knowledge';
import { openArticle } from '../openArticle';

/** An article that needs no more than its title, because it has been read. */
export function ReadArticleCard({ preview }: { preview: ArticlePreview }) {
  const t = useText('knowledge');
  const { id, title = '' } = preview;
  return (
    <PressableVibration
      aria-label={joinLabels(title, t('read'))}
      testID={`button_openArticle_${id}`}
      onPress={() => openArticle({ source: ArticleSources.CATEGORY, preview, articleId: id })}
      style={styles.row}
    >
      <Text colorKey="grey75" style={styles.title}>
        {title}
      </Text>
      <Icon icon={IconCheckmark} color="primary75" />
    </PressableVibration>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  title: { flex: 1 },
});
