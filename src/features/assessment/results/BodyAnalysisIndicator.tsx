import { StyleSheet, View } from 'react-native';
import { type AssessmentRange, ColorBarIndicator, Row, Text } from '@/components';
import { ResultCard } from './ResultCard';

interface BodyAnalysisIndicatorProps {
  title: string;
  subtitle: string;
  subtext: string;
  ranges: readonly AssessmentRange[];
  value: number;
  displaySuffix: string;
}

/** A measure of the body, such as its share of fat, and how it compares with that of other people. */
export function BodyAnalysisIndicator({
  title,
  subtitle,
  subtext,
  ranges,
  value,
  displaySuffix,
}: BodyAnalysisIndicatorProps) {
  return (
    <ResultCard title={title}>
      <View>
        <Row style={styles.value}>
          <Text type="display">{value}</Text>
          <Text type="text_M_Em" style={styles.suffix}>
            {displaySuffix}
          </Text>
        </Row>
        <Text type="text_S" colorKey="grey75" center>
          {subtitle}
        </Text>
      </View>
      <ColorBarIndicator ranges={ranges} value={value} />
      <Text type="text_S" colorKey="grey75" center>
        {subtext}
      </Text>
    </ResultCard>
  );
}

const styles = StyleSheet.create({
  value: { alignItems: 'flex-end', justifyContent: 'center', gap: 4 },
  suffix: { marginBottom: 6 },
});
