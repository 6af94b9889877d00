import { StyleSheet, View } from 'react-native';
import { Icon, type IconSet } from '@/components';
import { theme } from '@/theme/theme';

/** The sign at the top of a page. */
export const RoundIcon = ({ icon }: { icon: IconSet }) => (
  <View style={styles.round}>
    <Icon icon={icon} size={64} />
  </View>
);

const styles = StyleSheet.create({
  round: {
    width: 128,
    height: 128,
    borderRadius: 64,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.primary10,
  },
});
