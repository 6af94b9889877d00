import { StyleSheet, View } from 'react-native';
import { Picture, TarvoLogo } from '@/components/images';

/** Stands where other headers have their title. */
export const QuizHeaderLogo = () => (
  <View style={styles.place}>
    <Picture image={TarvoLogo} label="Tarvo" style={styles.logo} />
  </View>
);

const styles = StyleSheet.create({
  place: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  logo: { height: 24 },
});
