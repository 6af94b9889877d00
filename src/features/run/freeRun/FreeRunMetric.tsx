import { StyleSheet } from 'react-native';
import { Column, Text } from '@/components';
import { steadyDigits } from '../steadyDigits';

interface FreeRunMetricProps {
  value: string;
  label: string;
  testID?: string;
}

/** A figure of the run, with its name below it. */
export const FreeRunMetric = ({ value, label, testID }: FreeRunMetricProps) => (
  <Column accessible alignCenter testID={testID}>
    <Text type="title_M" numberOfLines={1} style={steadyDigits(value)}>
      {value}
    </Text>
    <Text type="label_M" colorKey="grey75" numberOfLines={1} style={styles.label}>
      {label}
    </Text>
  </Column>
);

const styles = StyleSheet.create({
  label: { marginTop: 4 },
});
