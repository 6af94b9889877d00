import { StyleSheet } from 'react-native';
import { type PaginatedPageProps, TextPreset, TextPresetTypes } from '@/components';
import { FirstRunCongratsGraphic, Picture } from '@/components/images';
import { useAttention } from '@/hooks/useAttention';
import { useText } from '@/locales';
import { PlainPage } from './PlainPage';

/** The last page after a first run. It leads to the plan, which now fits the results of that run. */
export function FirstRunCongrats({ focused = false }: PaginatedPageProps) {
  const t = useText('streaks');
  return (
    <PlainPage>
      <Picture image={FirstRunCongratsGraphic} style={styles.picture} />
      <TextPreset
        type={TextPresetTypes.SPOTLIGHT_PRIMARY}
        isScreenTitle
        titleRef={useAttention(focused)}
        title={t('congratsFinishingFR')}
        body={t('weAnalysedTheStats')}
      />
    </PlainPage>
  );
}

const styles = StyleSheet.create({ picture: { height: 198, maxWidth: '100%' } });
