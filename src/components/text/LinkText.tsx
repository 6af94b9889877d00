import type { ReactNode } from 'react';
import { Platform, Text as PlatformText, type StyleProp, type TextStyle } from 'react-native';
import { withVibration } from '@/components/buttons/withVibration';
import { isOpenable } from './links';

interface LinkTextProps {
  /** Where it leads. */
  address: string;
  onPress?: () => void;
  /** Whether it follows the system's font size. Has to be the same as for the text around it. */
  scaling?: boolean;
  style?: StyleProp<TextStyle>;
  testID?: string;
  children?: ReactNode;
}

/**
 * A part of a text that opens a page. In a browser it is a real link, but when it is pressed, the app opens the page.
 */
export const LinkText = withVibration<LinkTextProps>(function LinkText({
  address,
  onPress,
  scaling = false,
  ...props
}) {
  return (
    <PlatformText
      {...props}
      {...(Platform.OS === 'web' && isOpenable(address) && anchor(address))}
      role="link"
      allowFontScaling={scaling}
      onPress={(event) => {
        event.preventDefault();
        onPress?.();
      }}
    />
  );
});

const anchor = (href: string): object => ({
  href,
  hrefAttrs: { target: '_blank', rel: 'noopener noreferrer' },
});
