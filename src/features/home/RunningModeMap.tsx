import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { IconQuizTrail, IconQuizTreadmill, MenuListItem } from '@/components';
import { ImageMapPlaceholder, Picture } from '@/components/images';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { IndoorMapDisclaimer } from '@/features/run/map/IndoorMapDisclaimer';
import { LiveMap } from '@/features/run/map/LiveMap';
import { useRunnerPosition } from '@/features/run/map/useRunnerPosition';
import { useForeground } from '@/hooks/useForeground';
import { useText } from '@/locales';
import { effectElevationSubtle, theme } from '@/theme/theme';

/** Where the runner is, and whether the next run is one on a treadmill. */
export function RunningModeMap() {
  const t = useText('workoutsInner');
  const dispatch = useDispatch();
  const useTreadmill = useSelector(selectors.user.getUseTreadmill);
  return (
    <View style={styles.map}>
      {useTreadmill ? <IndoorMap /> : <OutdoorMap />}
      <View style={styles.mode}>
        <MenuListItem
          icon={useTreadmill ? IconQuizTreadmill : IconQuizTrail}
          iconColor="grey100"
          title={t(useTreadmill ? 'indoor' : 'outdoor')}
          trail={t('freeRun:tapToChange')}
          withChevron={false}
          onPress={() => dispatch(actions.user.updateUserSettings({ useTreadmill: !useTreadmill }))}
          testID="button_toggleRunningMode"
        />
      </View>
    </View>
  );
}

const IndoorMap = () => (
  <View style={styles.indoor}>
    <Picture image={ImageMapPlaceholder} fit="cover" style={StyleSheet.absoluteFill} />
    <IndoorMapDisclaimer />
  </View>
);

function OutdoorMap() {
  const isForeground = useForeground();
  const isSeen = useIsFocused() && isForeground;
  const isAllowed = useSelector(selectors.permissions.isLocationGranted);
  const position = useRunnerPosition(isSeen && isAllowed);
  return <LiveMap position={position} isFollowing={isAllowed} style={StyleSheet.absoluteFill} />;
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  // In the middle of what the card above leaves free.
  indoor: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingTop: 64 },
  mode: {
    margin: 16,
    borderRadius: 12,
    backgroundColor: theme.colors.grey0,
    ...effectElevationSubtle,
  },
});
