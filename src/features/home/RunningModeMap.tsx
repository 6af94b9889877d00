import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { IconQuizTrail, IconQuizTreadmill, MenuListItem } from '@/components';
import { ImageMapPlaceholder, Picture } from '@/components/images';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { IndoorMapDisclaimer } from '@/features/run/map/IndoorMapDisclaimer';
import { LiveMap } from '@/features/run/map/LiveMap';
import { useRunnerPosition } from '@/features/run/map/useRunnerPosition';
import { useText } from '@/locales';
import { useInFront } from '@/navigation/useInFront';
import { isSmallScreen } from '@/theme/screen';
import { effectElevationSubtle, theme } from '@/theme/theme';

/** Shows where the runner is, and whether the next run is outdoors or on a treadmill. A press changes that. */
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
    <IndoorMapDisclaimer isSmall={isSmallScreen} />
  </View>
);

function OutdoorMap() {
  const isInFront = useInFront();
  const isAllowed = useSelector(selectors.permissions.isLocationGranted);
  const position = useRunnerPosition(isInFront && isAllowed);
  return (
    <LiveMap
      position={position}
      isFollowing={isAllowed}
      topInset={underMode}
      style={StyleSheet.absoluteFill}
    />
  );
}

/** The lower edge of the card with the mode. The map centres on the part below it. */
const underMode = 64;

const styles = StyleSheet.create({
  map: { flex: 1 },
  indoor: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingTop: underMode },
  mode: {
    margin: 16,
    borderRadius: 12,
    backgroundColor: theme.colors.foreground,
    ...effectElevationSubtle,
  },
});
