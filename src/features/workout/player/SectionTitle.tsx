import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { useText } from '@/locales';
import type { CurrentWorkoutSection } from '@/records/workout';
import { theme } from '@/theme/theme';
import { LINE, SECTION_HEADER_HEIGHT } from './playerLayout';

export function SectionTitle({ stageName }: Pick<CurrentWorkoutSection, 'stageName'>) {
  const t = useText('workoutsView');
  return (
    <View style={styles.band}>
      <Text type="label_M_Em" colorKey="grey50" uppercase role="heading" aria-level={2}>
        {t(stageName)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    height: SECTION_HEADER_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderTopWidth: LINE,
    borderBottomWidth: LINE,
    borderColor: theme.colors.grey10,
    backgroundColor: theme.colors.grey5,
  },
});
