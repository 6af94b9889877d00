import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { theme } from '@/theme/theme';

/** A pale landscape in place of a banner that isn't there yet. Fills its box. */
export function LoadingBanner() {
  const { grey5, grey10, foreground } = theme.colors;
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, { backgroundColor: grey5 }]}>
      <Svg width="100%" height="100%" viewBox="0 0 375 270" preserveAspectRatio="xMidYMax slice">
        <Circle cx={272} cy={92} r={28} fill={foreground} />
        <Path d="M0 186q70-52 148-22t227-38v144H0z" fill={grey10} opacity={0.6} />
        <Path d="M0 226q96-44 196-12t179-24v80H0z" fill={grey10} />
        <Path d="M150 270q8-34 44-46 20-7 8-16-8-6 8-10 24 8 4 18-28 16-14 54z" fill={foreground} />
      </Svg>
    </View>
  );
}
