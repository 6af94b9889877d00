import { useRef } from 'react';
import { Platform, ScrollView, StyleSheet } from 'react-native';
import Animated, { css, useSharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import {
  ArticlePreviewCard,
  CellWrapper,
  type CustomBottomSheetHandle,
  HOME_WRAPPER_SAFE_AREA,
  HomeTabWrapper,
  IconSources,
  MenuListItem,
  MissingCard,
  SectionHeader,
  Spacer,
} from '@/components';
import { ArticleSources } from '@/constants/knowledge';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { ArticleCategoryCard } from '@/features/knowledge/ArticleCategoryCard';
import { KnowledgeSourcesData } from '@/features/knowledge/knowledgeSources';
import { openArticle } from '@/features/knowledge/openArticle';
import { useText } from '@/locales';
import { Routes } from '@/navigation/routes';
import { SourcesSheet } from '@/overlays/SourcesSheet';
import { theme } from '@/theme/theme';

/** The Learn tab: all articles, and the sources that they are based on. */
export function LearnView() {
  const t = useText('knowledge');
  const dispatch = useDispatch();
  const scrollValue = useSharedValue(0);
  const sources = useRef<CustomBottomSheetHandle>(null);
  const { loading } = useSelector(selectors.ui.getOnSync.knowledge);
  const categories = useSelector(selectors.knowledge.getCategories);
  return (
    <>
      <HomeTabWrapper title={t('tabs:LearnFlow')} isLoading={loading} scrollValue={scrollValue}>
        {categories ? (
          <Animated.View style={entrance.content}>
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={inBrowser}
              style={inBrowser && thinBar}
              contentContainerStyle={styles.categories}
            >
              {categories.map((category) => (
                <ArticleCategoryCard key={category.slug} category={category} />
              ))}
            </ScrollView>
            <TopReads />
            <Spacer h={16} />
            <CellWrapper>
              <MenuListItem
                title={t('sources')}
                icon={IconSources}
                iconColor="grey100"
                onPress={() => sources.current?.open()}
                testID="button_sources"
              />
            </CellWrapper>
            <Spacer h={theme.footerSmall} />
          </Animated.View>
        ) : (
          <MissingCard
            text="unexpected_knowledge"
            height={HOME_WRAPPER_SAFE_AREA}
            isLoading={loading}
            onRetry={() => dispatch(actions.app.refreshHome([Routes.LearnTab]))}
          />
        )}
      </HomeTabWrapper>
      <SourcesSheet ref={sources} entries={KnowledgeSourcesData} />
    </>
  );
}

function TopReads() {
  const t = useText('knowledge');
  const articles = useSelector(selectors.knowledge.getTopReads);
  if (!articles?.length) return null;
  return (
    <>
      <SectionHeader title={t('topReads')} />
      <CellWrapper
        data={articles}
        keyExtractor={({ id }) => String(id)}
        renderCell={(preview) => (
          <ArticlePreviewCard source={ArticleSources.TOPREAD} preview={preview} onOpen={openArticle} />
        )}
      />
    </>
  );
}

const inBrowser = Platform.OS === 'web';
/** A mouse has nothing else to move the topics with. */
const thinBar: object = {
  scrollbarWidth: 'thin',
  scrollbarColor: `${theme.colors.grey25} transparent`,
  paddingBottom: 4,
};

const entrance = css.create({
  content: { animationName: { from: { opacity: 0 }, to: { opacity: 1 } }, animationDuration: 300 },
});

const styles = StyleSheet.create({
  categories: { gap: 16, paddingHorizontal: 16, paddingTop: 8 },
});
