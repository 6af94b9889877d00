import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ArticleRating } from '@/constants/knowledge';
import { type PersistConfig, unchanged } from '@/core/sliceTools';
import type { ArticlePreview, KnowledgeCategory } from '@/records/knowledge';

export interface KnowledgeState {
  categories?: KnowledgeCategory[];
  topReads?: ArticlePreview[];
  /** The local day, "yyyy-MM-dd". */
  lastCategoriesFetch?: string;
  /** By article id. */
  rated: { [article: number]: ArticleRating };
}

const initialState: KnowledgeState = { rated: {} };

export const KnowledgeSlice = createSlice({
  name: 'knowledge',
  initialState,
  reducers: {
    fetchCategories: { prepare: (force = false) => ({ payload: force }), reducer: unchanged },
    fetchTopReads: { prepare: (showSync = true) => ({ payload: showSync }), reducer: unchanged },
    fetchArticles: { prepare: (force = false) => ({ payload: force }), reducer: unchanged },
    setCategories(state, { payload }: PayloadAction<KnowledgeCategory[]>) {
      state.categories = payload;
    },
    setTopReads(state, { payload }: PayloadAction<ArticlePreview[]>) {
      state.topReads = payload;
    },
    setLastFetch(state, { payload }: PayloadAction<string | undefined>) {
      state.lastCategoriesFetch = payload;
    },
    markReadArticle(state, { payload }: PayloadAction<ArticlePreview>) {
      const category = state.categories?.find(({ id }) => id === payload.category_id);
      const article = category?.articles.find(({ id }) => id === payload.id);
      if (article) article.is_read = true;
    },
    addRatedArticle: {
      prepare: (id: number, rating: ArticleRating) => ({ payload: { id, rating } }),
      reducer(state, { payload }: PayloadAction<{ id: number; rating: ArticleRating }>) {
        state.rated[payload.id] = payload.rating;
      },
    },
    clearKnowledgeState: () => initialState,
  },
});

export const knowledgeConfig: PersistConfig<KnowledgeState> = { key: 'knowledge', whitelist: ['rated'] };

interface WithKnowledge {
  knowledge: KnowledgeState;
}

export const knowledgeSelectors = {
  getCategories: ({ knowledge }: WithKnowledge) => knowledge.categories,
  getCategoryById:
    (id: number) =>
    ({ knowledge }: WithKnowledge) =>
      knowledge.categories?.find((category) => category.id === id),
  getTopReads: ({ knowledge }: WithKnowledge) => knowledge.topReads,
  getLastFetchDate: ({ knowledge }: WithKnowledge) => knowledge.lastCategoriesFetch,
  getRating:
    (id: number) =>
    ({ knowledge }: WithKnowledge): ArticleRating | undefined =>
      knowledge.rated[id],
};
