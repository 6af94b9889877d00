import { StyleSheet, View } from 'react-native';
import { Icon, IconRunShoe, IconSizes, TextPreset, TextPresetTypes } from '@/components';
import { RunTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { useText } from '@/locales';
import { BottomModal, BottomModalTypes } from '@/overlays/BottomModal';
import { isSmallHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { FirstRunModePicker } from './FirstRunModePicker';
import { FirstRunSchedule } from './FirstRunSchedule';
import { getDurationOptions } from './getDurationOptions';

/** Stands in for the plan of somebody whose pace nobody knows yet. */
export function FirstRun() {
  const t = useText('planView');
  return (
    <View style={styles.content}>
      {!isSmallHeight && (
        <View style={styles.badge}>
          <Icon icon={IconRunShoe} size={IconSizes.X32} />
        </View>
      )}
      <TextPreset
        type={TextPresetTypes.SPOTLIGHT_PRIMARY}
        title={t('chooseActivity')}
        body={t('toCreateATrulyPersonalizedPlan')}
      />
      <FirstRunModePicker onChooseMode={askForDuration} style={styles.picker} />
      <FirstRunSchedule />
    </View>
  );
}

/** Asks how long the first run should be. The workflow of `updateDuration` then closes the sheet, and opens the run. */
function askForDuration(mode: RunTypes) {
  const isWalk = mode === RunTypes.WALK;
  BottomModal.open({
    type: BottomModalTypes.PLAIN,
    header: isWalk ? 'firstRun:walk' : 'firstRun:run',
    title: 'planView:chooseDuration',
    body: isWalk ? 'planView:pickTheMostSuitableWalk' : 'planView:pickTheMostSuitableRun',
    options: getDurationOptions(),
    optionSelectAction: actions.firstRun.updateDuration,
  });
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: isSmallHeight ? 16 : 24,
    paddingVertical: isSmallHeight ? 8 : 24,
    paddingHorizontal: 16,
  },
  badge: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.primary10,
  },
  picker: { alignSelf: 'stretch' },
});
