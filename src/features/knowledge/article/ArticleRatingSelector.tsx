import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { PressableVibration, Text } from '@/components';
import { spaceKey } from '@/components/controls/spaceKey';
import { ArticleRating, ArticleSources } from '@/constants/knowledge';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';

interface ArticleRatingSelectorProps {
  /** The article's id. */
  id: number;
  source?: ArticleSources;
}

export function ArticleRatingSelector({ id, source }: ArticleRatingSelectorProps) {
  const t = useText('knowledge');
  const dispatch = useDispatch();
  const chosen = useSelector(selectors.knowledge.getRating(id));
  const rate = (rating: ArticleRating) => {
    dispatch(actions.knowledge.addRatedArticle(id, rating));
    const event =
      source === ArticleSources.RESTDAY ? AnalyticsEvents.RP_ARTICLE_RATED : AnalyticsEvents.ARTICLE_RATED;
    Analytics.maybeLogCustomEvent(event, { articleID: id, rating });
  };
  return (
    <View style={styles.block}>
      <Text type="text_M_Em" center role="heading" aria-level={2}>
        {t('rateThisArticle')}
      </Text>
      <View role="radiogroup" aria-label={t('rateThisArticle')} style={styles.ratings}>
        {ratings.map(([rating, emoji]) => (
          <PressableVibration
            {...spaceKey}
            key={rating}
            role="radio"
            aria-label={emoji}
            aria-checked={rating === chosen}
            testID={`button_ArticleRatingSelector_${rating}`}
            onPress={() => rate(rating)}
            style={[styles.rating, rating === chosen && styles.chosen]}
          >
            <Text type="title_M">{emoji}</Text>
          </PressableVibration>
        ))}
      </View>
    </View>
  );
}

/** A screen reader has a name for each emoji, in every language. */
const ratings = [
  [ArticleRating.Positive, '👍'],
  [ArticleRating.Negative, '👎'],
] as const;

const { grey5, grey10, orange100, background } = theme.colors;

const styles = StyleSheet.create({
  block: { gap: 16, padding: 16, paddingBottom: theme.footer + 16, backgroundColor: grey5 },
  ratings: { flexDirection: 'row', gap: 16 },
  rating: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: grey10,
  },
  chosen: { borderColor: orange100, backgroundColor: background },
});
