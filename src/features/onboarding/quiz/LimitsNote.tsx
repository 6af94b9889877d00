import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform, StyleSheet, View } from 'react-native';
import { Text } from '@/components';

/** Milliseconds after which nobody is in the middle of typing any more. */
const typingPause = 1000;

interface LimitsNoteProps {
  limits: string;
  /** What stands in the field. */
  value: unknown;
  isWrong: boolean;
  height: number;
}

/**
 * Fills the gap below a field. If somebody has stopped typing at an impossible figure, it says which ones are possible.
 */
export function LimitsNote({ limits, value, isWrong, height }: LimitsNoteProps) {
  const [lastValue, setLastValue] = useState<unknown>();
  useEffect(() => {
    const timer = setTimeout(() => setLastValue(value), typingPause);
    return () => clearTimeout(timer);
  }, [value]);
  const text = isWrong && value === lastValue ? limits : '';
  // Browsers and Android read out a new note by themselves. An iPhone has to be told to.
  useEffect(() => {
    if (Platform.OS === 'ios' && text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
  return (
    <View collapsable={false} aria-live="polite" style={[styles.gap, { height }]}>
      <Text type="label_M" colorKey="red100" center>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ gap: { justifyContent: 'center' } });
