import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { HandledScrollView, HeartRateZonesExplainer, RegularHeader, Spacer, Text } from '@/components';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { navigationBarHeight } from '@/theme/screen';

/** Explains training by heart-rate zones, with those of the person. */
export function HeartRateInfoView() {
  const t = useText('hrzones');
  const scrollValue = useSharedValue(0);
  const zones = useSelector(selectors.user.getHRZones);
  return (
    <View style={styles.screen}>
      <RegularHeader title={t('hrZones')} scrollValue={scrollValue} />
      <HandledScrollView scrollValue={scrollValue} contentContainerStyle={styles.content}>
        <Text colorKey="grey75">{t('description')}</Text>
        <Spacer h={32} />
        <Text type="text_M_Em" role="heading" aria-level={2}>
          {t('customizedHRZones')}
        </Text>
        <Spacer h={16} />
        <HeartRateZonesExplainer zones={zones} allExpanded />
        <Spacer h={32} />
        <Text type="text_M_Em" role="heading" aria-level={2}>
          {t('tipsTitle')}
        </Text>
        <Spacer h={8} />
        <Text colorKey="grey75">{t('tipsDescription')}</Text>
      </HandledScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingTop: 32, paddingBottom: 32 + navigationBarHeight, paddingHorizontal: 16 },
});
