import Svg, { Path } from 'react-native-svg';

/** The tick of a check box. */
export function PolicyCheck({ fill }: { fill?: string }) {
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16" fill="none">
      <Path
        d="M3.25 8.5l3.25 3.25 6.25-7"
        stroke={fill}
        strokeWidth={2.25}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
