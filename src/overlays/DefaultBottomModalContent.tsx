import { StyleSheet, View } from 'react-native';
import { Button, ButtonTypes, Icon, IconSizes, Spacer, Text } from '@/components';
import { isSmallHeight } from '@/theme/screen';
import type { SheetOptions } from './BottomModal';
import { translateText } from './translateText';

interface DefaultBottomModalContentProps extends SheetOptions {
  isLoading: boolean;
  onPrimaryPress: () => void;
  onSecondaryPress: () => void;
}

/** A question or notice with its buttons. */
export function DefaultBottomModalContent({
  header,
  icon,
  iconColor,
  title,
  titleArguments,
  body,
  bodyArguments,
  caption,
  translateCaption,
  buttonLabel = 'common:ok',
  secondaryButtonLabel,
  secondaryButtonLabelArguments,
  isLoading,
  onPrimaryPress,
  onSecondaryPress,
}: DefaultBottomModalContentProps) {
  return (
    <View style={styles.content}>
      {icon && (
        <>
          <Icon icon={icon} color={iconColor} size={IconSizes.X48} />
          <Spacer h={isSmallHeight ? 8 : 24} />
        </>
      )}
      {title && (
        <Text type="title_M" center role="heading" aria-level={header ? 2 : 1}>
          {translateText(title, titleArguments)}
        </Text>
      )}
      {title && body && <Spacer h={8} />}
      {body && (
        <Text colorKey="grey75" center>
          {translateText(body, bodyArguments)}
        </Text>
      )}
      {caption && body && <Spacer h={24} />}
      {caption && (
        <Text type="text_S" colorKey="grey50" center>
          {translateCaption ? translateText(caption) : caption}
        </Text>
      )}
      <View style={styles.buttons}>
        <Button
          label={translateText(buttonLabel)}
          isLoading={isLoading}
          onPress={onPrimaryPress}
          testID="button_modalPrimary"
        />
        {secondaryButtonLabel && (
          <Button
            label={translateText(secondaryButtonLabel, secondaryButtonLabelArguments)}
            type={ButtonTypes.TERTIARY}
            disabled={isLoading}
            onPress={onSecondaryPress}
            testID="button_modalFrameless"
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: 16 },
  buttons: { alignSelf: 'stretch', gap: 8, marginTop: isSmallHeight ? 24 : 32 },
});
