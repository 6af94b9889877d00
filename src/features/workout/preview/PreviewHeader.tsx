import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { Icon, IconInfo, PressableVibration, ScalableImageHeader, Text } from '@/components';
import { joinLabels } from '@/components/listItems/joinLabels';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import type { PlanDay } from '@/records/plan';
import { isSmallScreen } from '@/theme/screen';
import { theme } from '@/theme/theme';

interface PreviewHeaderProps {
  day: PlanDay | undefined;
  scrollValue: SharedValue<number>;
  onOpenDescription: () => void;
}

/** The day's picture and name. */
export function PreviewHeader({ day, scrollValue, onOpenDescription }: PreviewHeaderProps) {
  const t = useText();
  const useTreadmill = useSelector(selectors.user.getUseTreadmill);
  const title = day?.name ?? day?.title ?? '';
  return (
    <ScalableImageHeader
      photo={(useTreadmill && day?.photo_treadmill) || day?.photo}
      scrollValue={scrollValue}
      imageOverlay={
        <>
          <LinearGradient colors={shade} style={styles.shade} />
          <View style={styles.row}>
            <Text
              type={isSmallScreen || title.length > longestTitle ? 'title_S' : 'title_L'}
              colorKey="grey0"
              role="heading"
              aria-level={1}
              style={styles.title}
            >
              {title}
            </Text>
            {day?.description && (
              <PressableVibration
                aria-label={joinLabels(title, t('info'))}
                hitSlop={theme.hitSlop}
                onPress={onOpenDescription}
                testID="button_headerInfoIcon"
              >
                <Icon icon={IconInfo} color="grey0" />
              </PressableVibration>
            )}
          </View>
        </>
      }
    />
  );
}

/** The theme's begins with a transparent white, which an iPhone mixes into the shade. */
const shade = ['transparent', theme.gradients.blackLight[1]] as const;

/** Letters that fit into two lines of the large type. */
const longestTitle = 24;

const styles = StyleSheet.create({
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '60%', pointerEvents: 'none' },
  row: {
    position: 'absolute',
    left: 16,
    right: 16,
    bottom: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  title: { flexShrink: 1 },
});
