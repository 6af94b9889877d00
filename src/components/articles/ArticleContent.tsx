import { type ComponentType, memo, useEffect, useState } from 'react';
import { Spinner } from '@/components/indicators/Spinner';
import { Row } from '@/components/layout/Row';
import type { ArticleContentProps } from './ArticleBody';

/** The body of an article. The code that draws it is large, so it is only loaded when the first article is opened. */
export const ArticleContent = memo(function ArticleContent(props: ArticleContentProps) {
  const Body = useArticleBody();
  if (Body) return <Body {...props} />;
  return (
    <Row justifyCenter p={16}>
      <Spinner />
    </Row>
  );
});

let LoadedBody: ComponentType<ArticleContentProps> | undefined;

/** Not with React's `lazy`: its spinner stays for 0.3 seconds at least, even if the code is there at once. */
function useArticleBody() {
  const [tries, setTries] = useState(0);
  useEffect(() => {
    if (LoadedBody) return;
    let isShown = true;
    import('./ArticleBody')
      .then(({ ArticleBody }) => {
        LoadedBody = ArticleBody;
      })
      // In a browser, the import is a download, which can fail.
      .catch(() => new Promise((resolve) => setTimeout(resolve, retryDelay)))
      .then(() => isShown && setTries(tries + 1));
    return () => {
      isShown = false;
    };
  }, [tries]);
  return LoadedBody;
}

const retryDelay = 2000;
