import { StyleSheet } from 'react-native';
import { type AssessmentRange, CellFrame, ColorBarIndicator, Row, Text } from '@/components';

interface BodyAnalysisIndicatorProps {
  title: string;
  subtitle: string;
  subtext: string;
  ranges: readonly AssessmentRange[];
  value: number;
  displaySuffix: string;
}

/** A figure of the body, and how it compares with others'. */
export function BodyAnalysisIndicator({
  title,
  subtitle,
  subtext,
  ranges,
  value,
  displaySuffix,
}: BodyAnalysisIndicatorProps) {
  return (
    <CellFrame p={16}>
      <Text type="text_L_Em" role="heading" aria-level={2} center>
        {title}
      </Text>
      <Row style={styles.value}>
        <Text type="display">{value}</Text>
        <Text type="text_M_Em" style={styles.suffix}>
          {displaySuffix}
        </Text>
      </Row>
      <Text type="text_S" colorKey="grey75" center>
        {subtitle}
      </Text>
      <ColorBarIndicator ranges={ranges} value={value} />
      <Text type="text_S" colorKey="grey75" center>
        {subtext}
      </Text>
    </CellFrame>
  );
}

const styles = StyleSheet.create({
  value: { alignItems: 'flex-end', justifyContent: 'center', gap: 4, marginTop: 8 },
  suffix: { marginBottom: 6 },
});
