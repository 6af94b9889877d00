import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { Text, type TextProps } from './Text';

/**
 * An error message that is read out as soon as it appears. Browsers do so because of its role; a phone has to be told.
 */
export function AlertText({ children, ...props }: TextProps & { children: string }) {
  useEffect(() => AccessibilityInfo.announceForAccessibility(children), [children]);
  return (
    <Text {...props} role="alert">
      {children}
    </Text>
  );
}
