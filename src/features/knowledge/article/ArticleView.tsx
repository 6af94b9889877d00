import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { enabledFeatures } from '@/analytics/enabledFeatures';
import {
  ArticleContent,
  Button,
  ButtonSizes,
  FetchLoader,
  HandledScrollView,
  MissingCard,
  ScalableImageHeader,
  ScalableImageHeaderOverlay,
  Text,
} from '@/components';
import { actions } from '@/core/actions';
import type { ParametersOf, Routes } from '@/navigation/routes';
import { useParams } from '@/navigation/useParams';
import { clipboard } from '@/platform/clipboard';
import type { ArticleDetail, ArticlePreview } from '@/records/knowledge';
import { height } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { ArticleRatingSelector } from './ArticleRatingSelector';
import { useArticle } from './useArticle';
import { useEndReport } from './useEndReport';

/** An article. While it loads, the title and the picture that the list had of it. */
export function ArticleView() {
  const visit = useParams<typeof Routes.Article>();
  const { articleId, source, preview } = visit;
  const dispatch = useDispatch();
  const scrollValue = useSharedValue(0);
  const [article, isLoading, refetch] = useArticle(articleId);
  const [pasted, setPasted] = useState<string>();
  const handleContentSize = useEndReport(article && source, scrollValue);
  useVisit(visit, article);

  const title = article?.title ?? preview?.title;
  const content = pasted ?? article?.content;
  const openLink = (address?: string) => dispatch(actions.network.openBrowser(address));
  return (
    <View style={styles.screen}>
      <ScalableImageHeaderOverlay scrollValue={scrollValue} title={title} titleOffset={56} />
      <HandledScrollView scrollValue={scrollValue} onContentSizeChange={handleContentSize}>
        <View style={styles.page}>
          <ScalableImageHeader photo={findPhoto(article) || findPhoto(preview)} scrollValue={scrollValue} />
          <FetchLoader showing={isLoading} />
          <View style={[styles.text, article && styles.whole]}>
            {title && (
              <Text type="title_L" scaling maxFontSizeMultiplier={1.5} role="heading" aria-level={1}>
                {title}
              </Text>
            )}
            {content && <ArticleContent content={content} onLink={openLink} onBrokenLink={openLink} />}
            {enabledFeatures.pasteArticles && <PasteButton onPaste={setPasted} />}
          </View>
          {article ? (
            <ArticleRatingSelector id={article.id} source={source} />
          ) : (
            <MissingCard text="unexpected_knowledge" isLoading={isLoading} onRetry={refetch} />
          )}
        </View>
      </HandledScrollView>
    </View>
  );
}

/** The largest that there is. */
const findPhoto = (article: ArticlePreview | undefined) =>
  article?.photo_webp || article?.photo || article?.thumbnail;

/** An article counts as read once its text is there, and as opened whenever somebody comes to it. */
function useVisit(
  { articleId, source, preview }: ParametersOf<typeof Routes.Article>,
  article: ArticleDetail | undefined,
) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && article) dispatch(actions.knowledge.markReadArticle(article));
  }, [isFocused, article, dispatch]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the text's arrival is reported as well.
  useEffect(() => {
    if (!isFocused || !source) return;
    Analytics.maybeLogCustomEvent(AnalyticsEvents.ARTICLE_OPEN, { articleID: articleId, cameFrom: source });
  }, [isFocused, article, preview, source, articleId]);
}

/** Only in test builds, where authors try their HTML. So the button isn't translated. */
function PasteButton({ onPaste }: { onPaste: (content: string) => void }) {
  // A browser may refuse to tell what was copied.
  const paste = () => void clipboard.read().then(onPaste, () => {});
  return (
    <View style={styles.paste}>
      <Button
        label="DEV: paste content"
        size={ButtonSizes.SMALL}
        onPress={paste}
        testID="button_pasteContent"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.background },
  /** At least as high as the screen, so that the rating of a short article is at the bottom. */
  page: { minHeight: height },
  text: { gap: 8, padding: 16 },
  whole: { flexGrow: 1, paddingBottom: 32 },
  paste: { position: 'absolute', top: -32, right: 16 },
});
