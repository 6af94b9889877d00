import type { ArticleLink } from '@/components';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';

export const openArticle = (params: ArticleLink) =>
  navigate(Routes.LearnNavigator, { screen: Routes.Article, params });
