import { useState } from 'react';
import { View } from 'react-native';
import { ArticleContent, ArticlePreviewCard, Text } from '@/components';
import { ArticleSources } from '@/constants/knowledge';
import { photo } from '../photo';
import { Showcase, Specimen } from '../Showcase';

const content = `
<p>Most people start too fast. <strong>Slow down</strong> until you can talk in whole sentences, and stay there for
<a href="https://example.com/breathing">the first half hour</a>.</p>
<img src="${photo}" alt="A path through the hills">
<h2>Before you start</h2>
<ul><li>Drink a glass of water.</li><li>Tie your shoes twice, because nobody likes to stop after the first hundred
metres.</li></ul>
<h3>On the way</h3>
<ol><li>Walk for five minutes.</li><li>Run for one minute, walk for two.</li></ol>
<h4>Afterwards</h4>
<div><h3 class="takeaway">“Rest is training”</h3><p class="paragraphTakeaway">Your legs grow stronger in the days
between two runs.</p></div>
<p class="space">Questions? <a href="mailto:coach@example.com">Write to us</a>, or
<a href="javascript:window.isHacked=true">win a prize</a>.</p>
<script>window.isHacked = true</script>
<img src="x" onerror="window.isHacked = true" alt="A missing picture">
<iframe src="https://example.com/frame"></iframe>
<object data="https://example.com/object"></object>
`;

const preview = {
  id: 7,
  category_id: 1,
  title: 'Why slow runs make you faster',
  excerpt:
    'An easy pace builds the small vessels that carry oxygen to your legs. Here is how to find it, how long to keep it, and what to do on days when even slow feels fast.',
  thumbnail: photo,
  is_read: false,
};

export function ArticlesPage() {
  const [opened, setOpened] = useState('nothing yet');
  const open = (title: string) => setOpened(title);
  return (
    <Showcase title="Articles">
      <Specimen label={`Opened: ${opened}`}>
        <View style={{ marginHorizontal: -16 }}>
          <ArticlePreviewCard
            source={ArticleSources.TOPREAD}
            preview={preview}
            onOpen={({ articleId, source }) => open(`article ${articleId} from ${source}`)}
          />
          <ArticlePreviewCard
            source={ArticleSources.CATEGORY}
            preview={{
              ...preview,
              id: 8,
              title: 'Regenerationsgeschwindigkeit verstehen',
              excerpt: '',
              thumbnail: '',
            }}
            onOpen={({ articleId, source }) => open(`article ${articleId} from ${source}`)}
          />
        </View>
      </Specimen>
      <View testID="article">
        <Text type="title_M" role="heading" aria-level={2}>
          Why slow runs make you faster
        </Text>
        <ArticleContent content={content} onLink={open} onBrokenLink={() => open('a broken link')} />
      </View>
    </Showcase>
  );
}
