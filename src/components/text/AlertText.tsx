import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { Text, type TextProps } from './Text';

/** Says what is wrong as soon as it is there. Browsers read an alert out by themselves, phones what they are told to. */
export function AlertText({ children, ...props }: TextProps & { children: string }) {
  useEffect(() => AccessibilityInfo.announceForAccessibility(children), [children]);
  return (
    <Text {...props} role="alert">
      {children}
    </Text>
  );
}
