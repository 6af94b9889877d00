import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconWarning } from '@/components/icons';
import type { TextName } from '@/locales';
import { ComingCard } from './ComingCard';
import { StateCard } from './StateCard';

interface MissingCardProps {
  /** Names what could not be fetched. */
  text: TextName<'exceptions'>;
  /** In a tab, which scrolls. */
  height?: number;
  isLoading: boolean;
  onRetry: () => void;
}

/** A page that has just opened is about to fetch its content. */
const BEGINNING_MS = 300;

/**
 * Takes the place of what a page has nothing of. During the first attempt to fetch it the header's line moves over pale
 * rows; only a failure is put into words.
 */
export function MissingCard({ text, height, isLoading, onRetry }: MissingCardProps) {
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    if (isLoading) return;
    const timer = setTimeout(() => setHasFailed(true), BEGINNING_MS);
    return () => clearTimeout(timer);
  }, [isLoading]);
  return (
    // What appears in a place that is there already is read out.
    <View aria-live="polite" style={styles.place}>
      {hasFailed ? (
        <StateCard
          icon={IconWarning}
          body={`exceptions:${text}`}
          button="common:tryAgain"
          height={height}
          isLoading={isLoading}
          onPress={onRetry}
        />
      ) : (
        <ComingCard />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ place: { flexGrow: 1 } });
