import { View } from 'react-native';

interface SpacerProps {
  /** Height. */
  h?: number;
  /** Width. */
  w?: number;
}

/** A fixed gap between elements. */
export function Spacer({ h, w }: SpacerProps) {
  return <View style={{ height: h, width: w }} />;
}
