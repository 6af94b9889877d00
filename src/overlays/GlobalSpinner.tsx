import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Spinner, SpinnerSizes, SpinnerTypes } from '@/components';
import { selectors } from '@/core/selectors';
import { theme } from '@/theme/theme';
import { ModalLayer } from './ModalLayer';

/** Covers the whole app with a spinner while the "global" work is going on, so that nothing can be pressed. */
export function GlobalSpinner() {
  const { loading } = useSelector(selectors.ui.getOnSync.global);
  if (!loading) return null;
  return (
    <View aria-busy style={styles.layer}>
      <ModalLayer>
        <View style={styles.center}>
          <Spinner type={SpinnerTypes.WHITE} size={SpinnerSizes.X32} />
        </View>
      </ModalLayer>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 999, elevation: 999, backgroundColor: theme.colors.overlay },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
