import { G, Path, Rect } from 'react-native-svg';
import { Figure, poses, Shadow } from '../parts/Figure';
import { lighten, palette, skins } from '../parts/palette';
import { Phone } from '../parts/things';

/** Its right half stays free for two panels. */
export function MlAssessmentBanner() {
  return (
    <>
      <Rect width={343} height={200} fill={palette.haze} />
      <Path d="M0 150H343V200H0z" fill={palette.meadow} />
      <Rect x={196} y={26} width={120} height={92} rx={6} fill={lighten(palette.leaf, 0.55)} />
      <Shadow x={104} y={178} scale={0.9} color={palette.leaf} />
      <Figure
        x={100}
        y={100}
        scale={0.8}
        pose={poses.march}
        look={{ hairdo: 'ponytail', skin: skins.brown, shirt: palette.sun, legs: 'long', shoes: palette.red }}
      />
      <G stroke={palette.green} strokeWidth={4} strokeLinecap="round" strokeLinejoin="round" fill="none">
        <Path d="M46 38V20H64M142 20H160V38M160 166V184H142M64 184H46V166" />
      </G>
      <Phone x={22} y={156} scale={0.4} screen={palette.leaf} turn={-8} />
    </>
  );
}
