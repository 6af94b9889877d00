import { type ComponentType, memo, useEffect, useState } from 'react';
import { Spinner } from '@/components/indicators/Spinner';
import { Row } from '@/components/layout/Row';
import type { ArticleContentProps } from './ArticleBody';

/** The body of an article. What draws it is large, and loaded with the first one. */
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

function useArticleBody() {
  const [, setIsLoaded] = useState(LoadedBody !== undefined);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isShown = true;
    const load = async () => {
      try {
        LoadedBody = (await import('./ArticleBody')).ArticleBody;
        if (isShown) setIsLoaded(true);
      } catch {
        // In a browser it is a download, which can fail.
        if (isShown) timer = setTimeout(load, RETRY_DELAY);
      }
    };
    if (!LoadedBody) load();
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, []);

  return LoadedBody;
}

const RETRY_DELAY = 2000;
