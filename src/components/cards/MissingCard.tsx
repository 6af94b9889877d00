import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconWarning } from '@/components/icons';
import type { TextName } from '@/locales';
import { ComingCard } from './ComingCard';
import { StateCard } from './StateCard';

interface MissingCardProps {
  /** Names what could not be fetched. */
  text: TextName<'exceptions'>;
  /** The height in which the card is centred. Needed inside a tab, because its content scrolls. */
  height?: number;
  isLoading: boolean;
  onRetry: () => void;
}

/**
 * Milliseconds. A page that has just been opened doesn't load anything yet, but will in a moment: that is no failure.
 */
const beginningMs = 300;

/**
 * Stands in for content that a page doesn't have. During the first attempt to load it, only pale rows are shown. When
 * that has failed, a message says so and offers to try again.
 */
export function MissingCard({ text, height, isLoading, onRetry }: MissingCardProps) {
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    if (isLoading) return;
    const timer = setTimeout(() => setHasFailed(true), beginningMs);
    return () => clearTimeout(timer);
  }, [isLoading]);
  return (
    // Screen readers only read out what appears inside a view that was there before, so the message needs one around
    // it.
    <View collapsable={false} aria-live="polite" style={styles.place}>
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
