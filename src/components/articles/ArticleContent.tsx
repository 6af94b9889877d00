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

// React's `Suspense` would show the spinner for at least 0.3 seconds, even if the code is there at once.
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
        // In a browser, the import is a download, which can fail.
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
