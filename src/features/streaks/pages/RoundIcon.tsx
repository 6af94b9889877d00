import { StyleSheet, View } from 'react-native';
import { Icon, type IconSet, IconSizes } from '@/components';
import { theme } from '@/theme/theme';

/** The sign at the top of a page. */
export const RoundIcon = ({ icon }: { icon: IconSet }) => (
  <View style={styles.round}>
    <Icon icon={icon} size={IconSizes.X48} />
  </View>
);

const styles = StyleSheet.create({
  round: {
    width: 96,
    height: 96,
    borderRadius: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.primary10,
  },
});
