import { type ComponentProps, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { LargeHeader } from '@/components/headers/LargeHeader';
import { HandledScrollView } from '@/components/scroll/HandledScrollView';

export interface HomeTabHandle {
  scrollTo(offset: number): void;
}

interface HomeTabWrapperProps extends ComponentProps<typeof LargeHeader> {
  ref?: Ref<HomeTabHandle>;
  /** Stays in place between the header and the scrolling content. */
  StickyTopComponent?: ReactNode;
  scrollEnabled?: boolean;
  children?: ReactNode;
}

/** The frame of every tab's screen. */
export function HomeTabWrapper({
  ref,
  StickyTopComponent,
  scrollEnabled = true,
  children,
  ...header
}: HomeTabWrapperProps) {
  const scrollView = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({ scrollTo: (offset) => scrollView.current?.scrollTo({ y: offset }) }), []);
  return (
    <>
      <LargeHeader {...header} />
      {StickyTopComponent}
      <HandledScrollView ref={scrollView} scrollValue={header.scrollValue} scrollEnabled={scrollEnabled}>
        {children}
      </HandledScrollView>
    </>
  );
}
