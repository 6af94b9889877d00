import { StyleSheet, View } from 'react-native';
import {
  ActionBar,
  ActionBarTypes,
  HandledScrollView,
  TextPreset,
  TextPresetTypes,
  useBottomBar,
} from '@/components';
import { selectors } from '@/core/selectors';
import { useForeground } from '@/hooks/useForeground';
import { useText } from '@/locales';
import { screenHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { getTimeFromSeconds } from '@/utils/durations';
import { getCurrentSplitMetrics } from '@/utils/run/getCurrentSplitMetrics';
import { SplitsDashboard } from '../SplitsDashboard';
import type { FreeRunPageProps } from './FreeRunRunning';
import { useRunFigure } from './useRunFigure';

/** The finished kilometres or miles and the one under way. */
export function FreeRunSplits({ moveTo, focused = false }: FreeRunPageProps) {
  const t = useText('freeRun');
  const isSeen = useForeground() && focused;
  const splits = useRunFigure(selectors.freeRun.getSplits, isSeen);
  const metrics = useRunFigure(selectors.location.getCurrentTrackablesMetrics, isSeen);
  const time = useRunFigure(selectors.freeRun.getTime, isSeen);
  return (
    <View style={styles.page}>
      <TextPreset
        type={TextPresetTypes.SECTION_SPOTLIGHT}
        title={t('splits')}
        body={t('splitsHelpYouSee')}
        style={styles.title}
      />
      <HandledScrollView contentContainerStyle={styles.content}>
        <SplitsDashboard splits={splits} currentSplit={getCurrentSplitMetrics(splits, metrics, time)} />
      </HandledScrollView>
      <View onLayout={useBottomBar(theme.footer)} style={styles.back}>
        <ActionBar
          type={ActionBarTypes.DARK}
          options={[{ key: 'back', value: `← ${getTimeFromSeconds(time, true)}` }]}
          context={t('common:back')}
          onSelected={() => moveTo('running')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    height: screenHeight,
    paddingTop: theme.headers.inner + 32,
    paddingHorizontal: 16,
    backgroundColor: theme.colors.background,
  },
  title: { marginBottom: 24 },
  content: { paddingBottom: theme.footer + 64 },
  back: {
    position: 'absolute',
    left: 16,
    right: 16,
    bottom: theme.footer,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.colors.grey100,
  },
});
