import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { CellFrame } from '@/components/layout/CellFrame';
import { Row } from '@/components/layout/Row';
import { theme } from '@/theme/theme';

/**
 * Pale rows in place of content that is being loaded. They appear after half a second: content that comes sooner needs
 * none.
 */
export const ComingCard = () => (
  <Animated.View aria-hidden style={appearance.late}>
    <CellFrame style={styles.card}>
      {titleWidths.map((width) => (
        <Row key={width} alignCenter style={styles.row}>
          <View style={styles.picture} />
          <View style={styles.texts}>
            <View style={[styles.title, { width }]} />
            <View style={styles.subtitle} />
          </View>
        </Row>
      ))}
    </CellFrame>
  </Animated.View>
);

const titleWidths = ['70%', '55%', '80%', '60%'] as const;

const appearance = css.create({
  late: {
    animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDelay: 500,
    animationDuration: 300,
    animationFillMode: 'both',
  },
});

const { grey5, grey10 } = theme.colors;

const styles = StyleSheet.create({
  card: { margin: 16 },
  row: { gap: 16, padding: 16 },
  picture: { width: 40, height: 40, borderRadius: 8, backgroundColor: grey10 },
  texts: { flex: 1, gap: 8 },
  title: { height: 14, borderRadius: 7, backgroundColor: grey10 },
  subtitle: { height: 10, width: '40%', borderRadius: 5, backgroundColor: grey5 },
});
