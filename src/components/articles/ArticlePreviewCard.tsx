import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableVibration } from '@/components/buttons/pressables';
import { RemoteImage } from '@/components/media/RemoteImage';
import { Text } from '@/components/text/Text';
import type { ArticleSources } from '@/constants/knowledge';
import type { ArticlePreview } from '@/records/knowledge';

/** What the screen of an article needs. */
export interface ArticleLink {
  source: ArticleSources;
  preview: ArticlePreview;
  articleId: ArticlePreview['id'];
}

interface ArticlePreviewCardProps {
  /** The list that the row belongs to. */
  source: ArticleSources;
  preview: ArticlePreview;
  onOpen: (article: ArticleLink) => void;
}

/** The row that leads to an article. */
export const ArticlePreviewCard = memo(function ArticlePreviewCard({
  source,
  preview,
  onOpen,
}: ArticlePreviewCardProps) {
  const { id, title, excerpt, thumbnail, photo_webp, photo } = preview;
  return (
    <PressableVibration
      aria-label={title}
      testID="button_articleCard"
      onPress={() => onOpen({ source, preview, articleId: id })}
      style={styles.card}
    >
      <View style={styles.texts}>
        <Text type="text_M_Em" style={styles.title}>
          {title}
        </Text>
        {excerpt && (
          <Text type="text_S" colorKey="grey75" numberOfLines={3}>
            {excerpt}
          </Text>
        )}
      </View>
      <RemoteImage source={thumbnail || photo_webp || photo} style={styles.picture} />
    </PressableVibration>
  );
});

const styles = StyleSheet.create({
  card: { flexDirection: 'row', justifyContent: 'space-between', padding: 16 },
  texts: { flexShrink: 1 },
  title: { marginBottom: 4 },
  picture: { width: 48, height: 48, marginLeft: 16, borderRadius: 4 },
});
