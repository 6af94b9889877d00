import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { Button, ButtonTypes, HandledScrollView, Spacer, Text } from '@/components';
import { Picture } from '@/components/images';
import { DialogGraphics } from '@/constants/dialogs';
import { isSmallHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { AppleWatchGraphic } from './AppleWatchGraphic';
import type { DialogContent } from './GlobalDialog';
import { PressGuard } from './PressGuard';
import { translateText } from './translateText';

interface DialogCardProps {
  content: DialogContent;
  /** Moves the card. */
  style: ComponentProps<typeof Animated.View>['style'];
  /** How many points the card is below its place. */
  height: SharedValue<number>;
  onPrimaryPress: () => void;
  /** Without it there is no secondary button. */
  onSecondaryPress?: () => void;
}

/**
 * The card of a dialog. Its buttons are always in sight: on a low screen the picture shrinks first, and then the texts
 * scroll.
 */
export function DialogCard({ content, style, height, onPrimaryPress, onSecondaryPress }: DialogCardProps) {
  const { titleKey, bodyKey, imageSource, isGraphic = false } = content;
  return (
    <View style={styles.page}>
      <Animated.View style={[styles.card, isGraphic && styles.graphicCard, style]}>
        {imageSource && <Picture image={imageSource} style={styles.picture} />}
        {content.dialogGraphic === DialogGraphics.APPLE_WATCH && <AppleWatchGraphic anim={height} />}
        <View style={[styles.texts, isGraphic && styles.graphicTexts]}>
          <HandledScrollView>
            {titleKey && (
              <Text
                type={isSmallHeight ? 'title_S' : (content.titleType ?? 'title_S')}
                center
                {...heading}
                style={styles.title}
              >
                {translateText(titleKey, content.titleArguments)}
              </Text>
            )}
            {bodyKey && (
              <Text colorKey="grey75" center {...(!titleKey && heading)} style={styles.body}>
                {translateText(bodyKey, content.bodyArguments)}
              </Text>
            )}
          </HandledScrollView>
          <LinearGradient colors={fade} style={styles.fade} />
        </View>
        <Button
          label={translateText(content.actionLabelKey ?? 'common:ok', content.actionLabelArguments)}
          onPress={onPrimaryPress}
          testID="button_primary"
        />
        {onSecondaryPress && (
          <>
            <Spacer h={8} />
            <Button
              label={translateText(content.closeLabelKey ?? 'common:close')}
              type={isGraphic ? ButtonTypes.TERTIARY : ButtonTypes.SECONDARY}
              onPress={onSecondaryPress}
              testID={isGraphic ? 'button_dialogFrameless' : 'button_secondary'}
            />
          </>
        )}
      </Animated.View>
      <PressGuard />
    </View>
  );
}

const heading = { role: 'heading', 'aria-level': 1 } as const;

/**
 * Fades the last visible line if the text goes on below it. At the end of the text, only an empty margin lies under the
 * fade.
 */
const fade = [theme.colors.backgroundTransparent, theme.colors.background] as const;

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  card: {
    flexShrink: 1,
    marginTop: theme.headers.inner,
    marginBottom: theme.footerSmall,
    marginHorizontal: 16,
    paddingVertical: isSmallHeight ? 16 : 24,
    paddingHorizontal: 24,
    borderRadius: 16,
    backgroundColor: theme.colors.background,
  },
  graphicCard: { marginHorizontal: 8, paddingHorizontal: 16 },
  picture: {
    height: 158,
    minHeight: 40,
    maxWidth: '100%',
    flexShrink: 1000,
    alignSelf: 'center',
    margin: 16,
    ...(isSmallHeight && { marginTop: 0, marginBottom: 8 }),
  },
  texts: { flexShrink: 1, marginBottom: 4 },
  graphicTexts: { marginBottom: 12 },
  fade: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 12, pointerEvents: 'none' },
  title: { marginBottom: isSmallHeight ? 8 : 14 },
  body: { marginBottom: 12 },
});
