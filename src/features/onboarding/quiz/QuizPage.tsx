import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PaginatedPageProps } from '@/components';
import type { QuizQuestion } from '@/records/quiz';
import { isSmallHeight } from '@/theme/screen';
import { QuizQuestionItem } from './QuizQuestionItem';

interface QuizPageProps extends PaginatedPageProps {
  item: QuizQuestion;
  onNext: () => void;
}

export function QuizPage({ item, onNext, focused = false }: QuizPageProps) {
  const hasArrived = useArrival(focused);
  return (
    <View style={[styles.page, !hasArrived && styles.moving]}>
      <QuizQuestionItem item={item} onNext={onNext} isFocused={focused} />
    </View>
  );
}

/** Milliseconds that a page slides. */
const SLIDE = 250;

/** The second half of a double press would answer the question that is just sliding in under the finger. */
function useArrival(isFocused: boolean) {
  const [hasArrived, setHasArrived] = useState(false);
  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => setHasArrived(true), SLIDE);
    return () => {
      clearTimeout(timer);
      setHasArrived(false);
    };
  }, [isFocused]);
  return hasArrived;
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingTop: isSmallHeight ? 16 : 24, paddingBottom: 32 },
  moving: { pointerEvents: 'none' },
});
