import {
  Children,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Platform, type ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { type SharedValue, useReducedMotion } from 'react-native-reanimated';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { HandledScrollView } from './HandledScrollView';
import { Page } from './Page';
import { reportPageView } from './pageViews';

/** What a container gives each of its pages, besides the page's own props. */
export interface PaginatedPageProps {
  /** The name by which the page is reached and reported. */
  pageKey?: string;
  /** Whether it is the page in sight. */
  focused?: boolean;
}

export interface PaginatedContainerHandle {
  /** To the next page that has a key. */
  moveForwards: () => void;
  moveBackwards: () => void;
  focusOnKey: (key: string) => void;
  scrollToEnd: ScrollView['scrollToEnd'];
}

interface PaginatedContainerProps {
  ref?: Ref<PaginatedContainerHandle>;
  /** The pages. One that shows only at times keeps its place while it is absent. */
  children: ReactNode;
  currentIndex?: number;
  /** Called whenever the page in sight reports its height, so also again and again for the same page. */
  onPageFocus?: (pageKey?: string) => void;
  pageStyle?: StyleProp<ViewStyle>;
  scrollValue?: SharedValue<number>;
}

/** Several steps on one screen: its pages slide sideways, one at a time. */
export function PaginatedContainer({
  ref,
  children,
  currentIndex,
  onPageFocus,
  pageStyle,
  scrollValue,
}: PaginatedContainerProps) {
  const [index, setIndex] = useFollowed(currentIndex);
  const [height, setHeight] = useState(0);
  const scrollView = useRef<ScrollView>(null);
  const endSoughtAt = useRef(Number.NEGATIVE_INFINITY);
  const pages = collectPages(children);
  const keyedPages = pages.filter(({ pageKey }) => pageKey);

  const moveTo = (page?: CollectedPage) => {
    if (page) setIndex(page.index);
  };
  useImperativeHandle(ref, () => ({
    moveForwards: () => moveTo(keyedPages.find((page) => page.index > index)),
    moveBackwards: () => moveTo(keyedPages.findLast((page) => page.index < index)),
    focusOnKey: (key) => moveTo(keyedPages.find(({ pageKey }) => pageKey === key)),
    scrollToEnd(options) {
      endSoughtAt.current = performance.now();
      scrollView.current?.scrollToEnd(options);
    },
  }));
  // A page that is still growing reaches further than the container does yet.
  useEffect(() => {
    const isSought = performance.now() - endSoughtAt.current < GROWTH_MS;
    if (height && isSought) scrollView.current?.scrollToEnd({ animated: false });
  }, [height]);

  const isStill = useReducedMotion();
  const showPage = useLatestCallback((shownIndex: number) => {
    const shownKey = keyedPages.find((page) => page.index === shownIndex)?.pageKey;
    if (shownKey) reportPageView(shownKey);
    endSoughtAt.current = Number.NEGATIVE_INFINITY;
    scrollView.current?.scrollTo({ y: 0, animated: !isStill });
  });
  useEffect(() => showPage(index), [index, showPage]);

  return (
    <HandledScrollView ref={scrollView} scrollValue={scrollValue} keyboardShouldPersistTaps="handled">
      <View style={[{ height }, clipping]}>
        {pages.map((page) => (
          <Page
            key={page.index}
            index={page.index}
            currentIndex={index}
            style={pageStyle}
            onFocus={(pageHeight) => {
              setHeight(pageHeight);
              onPageFocus?.(page.pageKey);
            }}
          >
            {cloneElement(page.element, { focused: page.index === index })}
          </Page>
        ))}
      </View>
    </HandledScrollView>
  );
}

/** What unfolds on a page has done so by then, on a slow phone, too. */
const GROWTH_MS = 1000;

/** A browser would scroll sideways, towards a control on a page that is still coming in, and stay there. */
const clipping: object = { overflow: Platform.OS === 'web' ? 'clip' : 'hidden' };

interface CollectedPage {
  /** Its place among all children, the absent ones counted. */
  index: number;
  pageKey?: string;
  element: ReactElement<PaginatedPageProps>;
}

function collectPages(children: ReactNode) {
  const pages: CollectedPage[] = [];
  Children.forEach(children, (child, index) => {
    if (!isValidElement<PaginatedPageProps>(child)) return;
    pages.push({ index, pageKey: child.props.pageKey, element: child });
  });
  return pages;
}

/** A place that the container moves by itself, until its owner names another one. */
function useFollowed(ownersIndex: number | undefined) {
  const [index, setIndex] = useState(ownersIndex ?? 0);
  const [lastOwnersIndex, setLastOwnersIndex] = useState(ownersIndex);
  if (ownersIndex !== lastOwnersIndex) {
    setLastOwnersIndex(ownersIndex);
    if (ownersIndex !== undefined) setIndex(ownersIndex);
  }
  return [index, setIndex] as const;
}
