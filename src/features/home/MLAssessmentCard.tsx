import { StyleSheet, View } from 'react-native';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Button, Text, TextPreset, TextPresetTypes } from '@/components';
import { MlAssessmentBanner, Picture } from '@/components/images';
import { assessmentSeconds } from '@/features/assessment/assessmentSeconds';
import { useText } from '@/locales';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { isSmallHeight, width } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { formatDurationFromSeconds } from '@/utils/durations';

/** Leads to the assessment in front of the camera, which can replace the first run. */
export function MLAssessmentCard() {
  const t = useText('mlAssessment');
  const start = () => {
    Analytics.maybeLogCustomEvent(AnalyticsEvents.MLASSESSMENT_STARTED);
    navigate(Routes.MLAssessmentNavigator, { screen: Routes.MLAssessment });
  };
  return (
    <View style={styles.card}>
      <View style={isSmallHeight && styles.lowBanner}>
        <Picture image={MlAssessmentBanner} style={styles.banner} />
        <View style={styles.facts}>
          <Fact name={t('exercise')} value={t('runningInPlace')} />
          <Fact name={t('time')} value={formatDurationFromSeconds(assessmentSeconds)} />
        </View>
      </View>
      <TextPreset
        type={isSmallHeight ? TextPresetTypes.SECTION_PRIMARY : TextPresetTypes.SPOTLIGHT_PRIMARY}
        overrideIsCentered
        title={t('fitnessAsessment')}
        body={t('toCreatePersonalized')}
        style={styles.texts}
      />
      <Button
        label={t('startAsessment')}
        onPress={start}
        style={styles.button}
        testID="button_startAsessment"
      />
    </View>
  );
}

const Fact = ({ name, value }: { name: string; value: string }) => (
  <View style={styles.fact}>
    <Text type="label_S" colorKey="grey75">
      {name}
    </Text>
    <Text type="label_M_Em">{value}</Text>
  </View>
);

/** The height of the whole picture, which is 343 wide and 200 high. */
const bannerHeight = (width * 200) / 343;

const styles = StyleSheet.create({
  // On a low screen, the picture only gets the room that is left, so that the button can be seen without scrolling.
  card: isSmallHeight
    ? { flexGrow: 1, justifyContent: 'center', gap: 12, paddingBottom: 12 }
    : { gap: 24, paddingVertical: 24 },
  banner: { width: '100%' },
  lowBanner: { flexGrow: 1, flexBasis: 120, maxHeight: bannerHeight, overflow: 'hidden' },
  facts: { position: 'absolute', top: 0, right: 16, bottom: 0, gap: 8, justifyContent: 'center' },
  fact: { gap: 2, padding: 12, borderRadius: 12, backgroundColor: theme.colors.foreground },
  texts: { marginHorizontal: 16 },
  button: { marginHorizontal: 16 },
});
