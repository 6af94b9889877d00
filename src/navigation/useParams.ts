import { useRoute } from '@react-navigation/native';
import type { ParametersOf, Routes } from './routes';

const none = {};

/** What the screen was opened with: `const { articleId } = useParams<typeof Routes.Article>()`. */
export const useParams = <Name extends Routes>() =>
  (useRoute().params ?? none) as NonNullable<ParametersOf<Name>>;
