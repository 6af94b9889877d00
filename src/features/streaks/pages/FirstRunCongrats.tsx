import { StyleSheet, View } from 'react-native';
import { type PaginatedPageProps, TextPreset, TextPresetTypes } from '@/components';
import { FirstRunCongratsGraphic, Picture } from '@/components/images';
import { useText } from '@/locales';

/** Hands over to the plan, which has learnt from the first run. */
export function FirstRunCongrats(_: PaginatedPageProps) {
  const t = useText('streaks');
  return (
    <View style={styles.page}>
      <Picture image={FirstRunCongratsGraphic} style={styles.picture} />
      <TextPreset
        type={TextPresetTypes.SPOTLIGHT_PRIMARY}
        title={t('congratsFinishingFR')}
        body={t('weAnalysedTheStats')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
  picture: { height: 198, maxWidth: '100%' },
});
