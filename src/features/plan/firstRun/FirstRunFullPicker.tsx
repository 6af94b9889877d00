import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextPreset, TextPresetTypes } from '@/components';
import { RunTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { useText } from '@/locales';
import { BottomModal, BottomModalTypes } from '@/overlays/BottomModal';
import { isSmallHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { FirstRunModePicker } from './FirstRunModePicker';
import { FirstRunSchedule } from './FirstRunSchedule';
import { getDurationOptions } from './getDurationOptions';

/** The whole choice in one sheet: run or walk, and below it how long. */
export function FirstRunFullPicker() {
  const t = useText('planView');
  const [mode, setMode] = useState<RunTypes>();
  const choose = (newMode: RunTypes) => {
    setMode(newMode);
    BottomModal.update({
      type: BottomModalTypes.PLAIN,
      title: 'planView:chooseDuration',
      body:
        newMode === RunTypes.WALK
          ? 'firstRun:itsImportantToStayCalmWalk'
          : 'firstRun:itsImportantToStayCalmRun',
      options: getDurationOptions(),
      optionSelectAction: actions.firstRun.updateDuration,
    });
  };
  // On a low screen, this question disappears once it is answered, to make room for the next one.
  const hasRoom = !mode || !isSmallHeight;
  return (
    <View style={styles.content}>
      {hasRoom && (
        <TextPreset
          type={TextPresetTypes.SPOTLIGHT_PRIMARY}
          title={t('chooseActivity')}
          body={t('toCreateATrulyPersonalizedPlan')}
        />
      )}
      <FirstRunModePicker onChooseMode={choose} selected={mode} style={styles.picker} />
      {!mode && <FirstRunSchedule onSchedule={BottomModal.close} />}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 24, paddingTop: isSmallHeight ? 16 : 24, paddingHorizontal: 16 },
  picker: { alignSelf: 'stretch', borderWidth: 1, borderColor: theme.colors.grey10 },
});
