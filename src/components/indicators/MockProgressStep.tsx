import { memo, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Icon, IconCheckmark } from '@/components/icons';
import { Row } from '@/components/layout/Row';
import { TDLSeparator } from '@/components/layout/TDLSeparator';
import { AnimatedText } from '@/components/text/AnimatedText';
import { theme } from '@/theme/theme';

interface MockProgressStepProps {
  content: string;
  /** Counted from 0. */
  order: number;
}

/** Each step takes this long, in milliseconds. */
const stepDuration = 500;

/** A line that is ticked when its turn has come. */
export const MockProgressStep = memo(function MockProgressStep({ content, order }: MockProgressStepProps) {
  const [isCompleted, setIsCompleted] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsCompleted(true), stepDuration * order);
    return () => clearTimeout(timer);
  }, [order]);

  return (
    <>
      <Row alignCenter justifySpaceBetween pv={12}>
        <AnimatedText
          type="text_S"
          style={[styles.text, transitions.color, { color: isCompleted ? colors.grey100 : colors.grey50 }]}
        >
          {content}
        </AnimatedText>
        <Icon icon={IconCheckmark} color="grey50" />
        <Animated.View style={[styles.tick, transitions.opacity, { opacity: isCompleted ? 1 : 0 }]}>
          <Icon icon={IconCheckmark} color="primary75" />
        </Animated.View>
      </Row>
      <TDLSeparator />
    </>
  );
});

const { colors } = theme;

const transitions = css.create({
  color: { transitionProperty: 'color', transitionDuration: 300 },
  opacity: { transitionProperty: 'opacity', transitionDuration: 300 },
});

const styles = StyleSheet.create({
  text: { flex: 1, minWidth: 0, marginRight: 16 },
  /** Puts the green tick exactly over the grey one. */
  tick: { marginLeft: -24 },
});
