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
  /** The pages. A child may be null at times: the other pages keep their indexes. */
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
  // `scrollToEnd` was called just before the page grew, so its end is further down now.
  useEffect(() => {
    const isSought = performance.now() - endSoughtAt.current < growthMs;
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

/**
 * Milliseconds after `scrollToEnd` in which the page may still grow. Whatever unfolds on it takes less, even on a slow
 * phone.
 */
const growthMs = 1000;

/** With "hidden", a browser would scroll sideways to a control on a page that is still sliding in, and stay there. */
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

/**
 * The index of the current page. The container changes it by itself, until the parent passes another `currentIndex`.
 */
function useFollowed(ownersIndex: number | undefined) {
  const [index, setIndex] = useState(ownersIndex ?? 0);
  const [lastOwnersIndex, setLastOwnersIndex] = useState(ownersIndex);
  if (ownersIndex !== lastOwnersIndex) {
    setLastOwnersIndex(ownersIndex);
    if (ownersIndex !== undefined) setIndex(ownersIndex);
  }
  return [index, setIndex] as const;
}
