import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { REGULAR_HEADER_HEIGHT } from '@/components/headers/heights';
import { CalculatingForegroundGraphic, Picture } from '@/components/images';
import { Column } from '@/components/layout/Column';
import { Spacer } from '@/components/layout/Spacer';
import { TDLSeparator } from '@/components/layout/TDLSeparator';
import { HandledScrollView } from '@/components/scroll/HandledScrollView';
import { Text } from '@/components/text/Text';
import { useAttention } from '@/hooks/useAttention';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { type TextKey, useText } from '@/locales';
import { isSmallHeight, screenHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { MockProgressRing } from './MockProgressRing';
import { MockProgressStep } from './MockProgressStep';

interface MockProgressWithStepsProps {
  titleKey: TextKey;
  subtitleKey?: TextKey;
  steps: readonly TextKey[];
  /** Called once, when the animation is over. The work that the person waits for may take longer. */
  onReady?: () => void;
}

/** How long the full ring is shown, in milliseconds. */
const restMs = 500;

/** Makes a wait feel like progress. The animation is always the same, whatever the app really does in the meantime. */
export function MockProgressWithSteps({ titleKey, subtitleKey, steps, onReady }: MockProgressWithStepsProps) {
  const t = useText();
  const [isFull, setIsFull] = useState(false);
  const finish = useLatestCallback(() => onReady?.());
  const heading = useAttention(true);
  useEffect(() => {
    if (!isFull) return;
    const timer = setTimeout(() => finish(), restMs);
    return () => clearTimeout(timer);
  }, [isFull, finish]);

  return (
    <HandledScrollView contentContainerStyle={styles.page}>
      <Column justifyCenter ph={16}>
        <View style={styles.picture}>
          <MockProgressRing label={t(titleKey)} onFull={() => setIsFull(true)} />
          <Picture image={CalculatingForegroundGraphic} style={styles.foreground} />
        </View>
        <Text ref={heading} type={isSmallHeight ? 'title_M' : 'title_L'} center role="heading" aria-level={1}>
          {t(titleKey)}
        </Text>
        {subtitleKey && (
          <>
            <Spacer h={8} />
            <Text colorKey="grey75" center>
              {t(subtitleKey)}
            </Text>
          </>
        )}
        <Column mt={isSmallHeight ? 12 : 32} ph={isSmallHeight ? 16 : 48}>
          <TDLSeparator />
          {steps.map((step, order) => (
            <MockProgressStep key={step} content={t(step)} order={order} />
          ))}
        </Column>
      </Column>
    </HandledScrollView>
  );
}

const styles = StyleSheet.create({
  page: {
    minHeight: screenHeight - REGULAR_HEADER_HEIGHT,
    justifyContent: 'center',
    paddingTop: isSmallHeight ? 0 : 32,
    paddingBottom: theme.footerSmall,
  },
  picture: {
    alignSelf: 'center',
    alignItems: 'center',
    marginBottom: 58,
    // Smaller on a low screen, so that the steps below the picture can be seen.
    ...(isSmallHeight && { transform: [{ scale: 0.65 }], marginTop: -30, marginBottom: 4 }),
  },
  foreground: { position: 'absolute', bottom: -26, width: 248, height: 189 },
});
