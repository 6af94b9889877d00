import { StyleSheet } from 'react-native';
import { type PaginatedPageProps, TextPreset, TextPresetTypes } from '@/components';
import { FirstRunCongratsGraphic, Picture } from '@/components/images';
import { useText } from '@/locales';
import { PlainPage } from './PlainPage';

/** Hands over to the plan, which has learnt from the first run. */
export function FirstRunCongrats(_: PaginatedPageProps) {
  const t = useText('streaks');
  return (
    <PlainPage>
      <Picture image={FirstRunCongratsGraphic} style={styles.picture} />
      <TextPreset
        type={TextPresetTypes.SPOTLIGHT_PRIMARY}
        isScreenTitle
        title={t('congratsFinishingFR')}
        body={t('weAnalysedTheStats')}
      />
    </PlainPage>
  );
}

const styles = StyleSheet.create({ picture: { height: 198, maxWidth: '100%' } });
