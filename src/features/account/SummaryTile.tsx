import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { theme } from '@/theme/theme';

interface SummaryTileProps {
  label: string;
  value: string;
  isLarge?: boolean;
}

/** A figure of the person, and below it what it tells. It shares its row with others. */
export const SummaryTile = ({ label, value, isLarge = false }: SummaryTileProps) => (
  <View style={[styles.tile, isLarge && styles.large]}>
    <Text type={isLarge ? 'title_S' : 'text_L_Em'} center>
      {value}
    </Text>
    <Text type="label_M" colorKey="grey75" center>
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  tile: { flex: 1, gap: 4, paddingVertical: 12, borderRadius: 8, backgroundColor: theme.colors.grey5 },
  large: { paddingVertical: 16 },
});
