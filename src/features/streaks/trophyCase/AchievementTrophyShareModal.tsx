import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Button, Text } from '@/components';
import { useText } from '@/locales';
import type { ContentProps } from '@/overlays/sheetContents';
import { isSmallHeight } from '@/theme/screen';
import { BaseTrophy } from '../trophies/BaseTrophy';
import { CapturableTrophy } from '../trophies/CapturableTrophy';

/** A trophy in the sheet: to look at, and to show to others. */
export function AchievementTrophyShareModal({
  goal,
  type,
  title,
  body,
  subtitle,
}: ContentProps['streak_trophy']) {
  const t = useText('streaks');
  const [isSharing, setIsSharing] = useState(false);
  const share = () => {
    setIsSharing(true);
    Analytics.maybeLogCustomEvent(AnalyticsEvents.MEDAL_SHARE_TROPHY_CABINET, {
      runs: goal,
      trophyType: type,
    });
  };
  return (
    <View style={styles.content}>
      <CapturableTrophy type={type} goal={goal} isSharing={isSharing} onShared={() => setIsSharing(false)} />
      <BaseTrophy type={type} goal={goal} />
      <View style={styles.texts}>
        <Text type="title_M" center role="heading">
          {title}
        </Text>
        <Text center>{body}</Text>
        <Text type="text_S" colorKey="grey50" center>
          {subtitle}
        </Text>
      </View>
      <Button label={t('share')} onPress={share} style={styles.button} testID="button_modalPrimary" />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: isSmallHeight ? 16 : 24, paddingHorizontal: 16 },
  texts: { gap: 8 },
  button: { alignSelf: 'stretch' },
});
