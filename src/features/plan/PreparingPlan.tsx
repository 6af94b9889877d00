import { StyleSheet, View } from 'react-native';
import { Text, TextPreset, TextPresetTypes } from '@/components';
import { useText } from '@/locales';
import { ProgressArc } from './ProgressArc';

/** Stands in for the plan while the server makes it. */
export function PreparingPlan() {
  const t = useText('preparingWorkouts');
  return (
    <View style={styles.notice}>
      <ProgressArc size={156} lineWidth={8} progress={1}>
        <Text type="title_M">{t('soon')}</Text>
        <Text type="label_S" colorKey="grey75" uppercase center style={styles.time}>
          {t('estTime')}
        </Text>
      </ProgressArc>
      <TextPreset
        type={TextPresetTypes.SPOTLIGHT_PRIMARY}
        title={t('weArePreparingYourPlan')}
        body={t('weReAdjustingYourPlan')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 32, paddingVertical: 48, paddingHorizontal: 16 },
  time: { maxWidth: 110 },
});
