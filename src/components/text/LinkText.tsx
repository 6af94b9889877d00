import type { ReactNode } from 'react';
import { Platform, Text as PlatformText, type StyleProp, type TextStyle } from 'react-native';
import { withVibration } from '@/components/buttons/withVibration';
import { isOpenable } from './links';

interface LinkTextProps {
  /** Where it leads. */
  address: string;
  onPress?: () => void;
  /** As that of the text around it: whether it follows the system's font size. */
  scaling?: boolean;
  style?: StyleProp<TextStyle>;
  testID?: string;
  children?: ReactNode;
}

/** A stretch of a text that leads to a page. In a browser it is a real link, and still the app that opens it. */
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
