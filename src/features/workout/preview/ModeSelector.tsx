import { StyleSheet, View } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { PressableVibration, Text } from '@/components';
import { spaceKey } from '@/components/controls/spaceKey';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { effectElevationSubtle, theme } from '@/theme/theme';

/** Whether the workout is run outdoors or on a treadmill. */
export function ModeSelector() {
  const useTreadmill = useSelector(selectors.user.getUseTreadmill);
  const isStill = useReducedMotion();
  return (
    <View role="radiogroup" style={styles.track}>
      <Animated.View style={[knob.place, !isStill && knob.sliding, useTreadmill && knob.right]}>
        <View style={styles.knob} />
      </Animated.View>
      <Mode name="outdoor" isTreadmill={false} isChosen={!useTreadmill} testID="button_outdoor" />
      <Mode name="indoor" isTreadmill isChosen={useTreadmill} testID="button_treadmill" />
    </View>
  );
}

interface ModeProps {
  name: 'outdoor' | 'indoor';
  isTreadmill: boolean;
  isChosen: boolean;
  testID: string;
}

function Mode({ name, isTreadmill, isChosen, testID }: ModeProps) {
  const t = useText('workoutsInner');
  const dispatch = useDispatch();
  return (
    <PressableVibration
      {...spaceKey}
      role="radio"
      aria-label={t(name)}
      aria-checked={isChosen}
      onPress={() => dispatch(actions.user.updateUserSettings({ useTreadmill: isTreadmill }))}
      testID={testID}
      style={styles.mode}
    >
      <Text type="text_S_Em" colorKey={isChosen ? 'grey100' : 'grey75'} center>
        {t(name)}
      </Text>
    </PressableVibration>
  );
}

const knob = css.create({
  place: { position: 'absolute', top: 0, bottom: 0, left: 0, width: '50%', padding: 2 },
  sliding: { transitionProperty: 'left', transitionDuration: 200 },
  right: { left: '50%' },
});

const styles = StyleSheet.create({
  track: { flexDirection: 'row', borderRadius: 12, backgroundColor: theme.colors.grey10 },
  knob: { ...effectElevationSubtle, flex: 1, borderRadius: 10, backgroundColor: theme.colors.foreground },
  mode: { flex: 1, justifyContent: 'center', paddingVertical: 12, paddingHorizontal: 8 },
});
