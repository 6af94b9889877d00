import type { ListRenderItemInfo } from '@shopify/flash-list';
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { ArticlePreviewCard, HandledFlashList, MissingCard, RegularHeader, Separator } from '@/components';
import { ArticleSources } from '@/constants/knowledge';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import type { Routes } from '@/navigation/routes';
import { useParams } from '@/navigation/useParams';
import type { ArticlePreview } from '@/records/knowledge';
import { theme } from '@/theme/theme';
import { openArticle } from '../openArticle';
import { sortArticlePreviews } from '../sortArticlePreviews';
import { ArticleTitle } from './ArticleTitle';
import { ReadArticleCard } from './ReadArticleCard';

/** The articles on one topic. */
export function ArticleCategoryView() {
  const t = useText('knowledge');
  const { categoryId = Number.NaN } = useParams<typeof Routes.ArticleCategory>();
  const category = useSelector(selectors.knowledge.getCategoryById(categoryId));
  const { loading } = useSelector(selectors.ui.getOnSync.knowledge);
  const scrollValue = useSharedValue(0);
  const articles = useMemo(() => sortArticlePreviews(category?.articles), [category?.articles]);
  const fetchCategories = useCategories();
  return (
    <View style={styles.screen}>
      <RegularHeader scrollValue={scrollValue} isLoading={loading && !category} />
      {category ? (
        <HandledFlashList
          data={articles}
          renderItem={renderArticle}
          keyExtractor={({ id }) => `Article_${id}`}
          getItemType={({ is_read }) => String(is_read)}
          ListHeaderComponent={<ArticleTitle title={t.dynamic(category.name)} color={category.color} />}
          ItemSeparatorComponent={Line}
          scrollValue={scrollValue}
          contentContainerStyle={styles.list}
        />
      ) : (
        <MissingCard text="unexpected_knowledge" isLoading={loading} onRetry={fetchCategories} />
      )}
    </View>
  );
}

const renderArticle = ({ item }: ListRenderItemInfo<ArticlePreview>) =>
  item.is_read ? (
    <ReadArticleCard preview={item} />
  ) : (
    <ArticlePreviewCard source={ArticleSources.CATEGORY} preview={item} onOpen={openArticle} />
  );

const Line = () => <Separator color="grey25" />;

/** If a link has opened this screen, the categories may not have been fetched yet. */
function useCategories() {
  const dispatch = useDispatch();
  const isEmpty = useSelector(selectors.knowledge.getCategories) === undefined;
  useEffect(() => {
    if (isEmpty) dispatch(actions.knowledge.fetchCategories());
  }, [isEmpty, dispatch]);
  return () => dispatch(actions.knowledge.fetchCategories(true));
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  list: { paddingBottom: theme.footer },
});
