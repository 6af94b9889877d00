import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { Button, ButtonTypes, HandledScrollView, Spacer, Text } from '@/components';
import { Picture } from '@/components/images';
import { DialogGraphics } from '@/constants/dialogs';
import { theme } from '@/theme/theme';
import { AppleWatchGraphic } from './AppleWatchGraphic';
import type { DialogContent } from './GlobalDialog';
import { translateText } from './translateText';

interface DialogCardProps {
  content: DialogContent;
  /** Its movement. */
  style: ComponentProps<typeof Animated.View>['style'];
  /** How far below its place it is. */
  height: SharedValue<number>;
  onPrimaryPress: () => void;
  /** Without it there is no secondary button. */
  onSecondaryPress?: () => void;
}

export function DialogCard({ content, style, height, onPrimaryPress, onSecondaryPress }: DialogCardProps) {
  const { titleKey, bodyKey, imageSource, isGraphic = false } = content;
  return (
    <HandledScrollView contentContainerStyle={styles.page}>
      <Animated.View style={[styles.card, isGraphic && styles.graphicCard, style]}>
        {imageSource && <Picture image={imageSource} style={styles.picture} />}
        {content.dialogGraphic === DialogGraphics.APPLE_WATCH && <AppleWatchGraphic anim={height} />}
        {titleKey && (
          <Text type={content.titleType ?? 'title_S'} center style={styles.title}>
            {translateText(titleKey, content.titleArguments)}
          </Text>
        )}
        {bodyKey && (
          <Text colorKey="grey75" center style={isGraphic ? styles.graphicBody : styles.body}>
            {translateText(bodyKey, content.bodyArguments)}
          </Text>
        )}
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
    </HandledScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center' },
  card: {
    marginTop: theme.headers.inner,
    marginBottom: theme.footerSmall,
    marginHorizontal: 16,
    paddingVertical: 24,
    paddingHorizontal: 24,
    borderRadius: 16,
    backgroundColor: theme.colors.background,
  },
  graphicCard: { marginHorizontal: 8, paddingHorizontal: 16 },
  picture: { height: 158, maxWidth: '100%', alignSelf: 'center', margin: 16 },
  title: { marginBottom: 14 },
  body: { marginBottom: 16 },
  graphicBody: { marginBottom: 24 },
});
